import type { ReactElement } from 'react';
import { MainLuBox } from './LuBoxes';
import { SpellAnswerSection } from './SpellAnswerSection';
import { TaskHeader } from './TaskHeader';
import { TaskKeyboard } from './TaskKeyboard';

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
