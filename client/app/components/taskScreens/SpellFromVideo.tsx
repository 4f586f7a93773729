import type { ReactElement } from 'react';
import { SpellAnswerSection } from './answers/SpellAnswerSection';
import { TaskKeyboard } from './answers/TaskKeyboard';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

/** A fingerspelled word, which the learner spells on a small keyboard. */
export function SpellFromVideo(): ReactElement {
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <SpellAnswerSection />
      <TaskKeyboard />
    </>
  );
}
