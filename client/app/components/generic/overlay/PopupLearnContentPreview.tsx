import type { ReactElement } from 'react';
import { gState } from '@/state/core/gState';
import { Div } from '../Div';
import type { PopupLearnContent } from './overlays';

/** Makes the content the active one of the learn screen, which the parts of that screen then draw. */
function activate(learnContent: PopupLearnContent): void {
  gState.activeInstruction = null;
  gState.activeLessonInfoScreen = null;
  gState.activeTask = null;
  switch (learnContent.objectType) {
    case 'LanguageUnit':
      gState.activeInstruction = learnContent;
      break;
    case 'LessonInfoScreen':
      gState.activeLessonInfoScreen = learnContent;
      break;
    case 'Task':
      gState.activeTask = learnContent;
      break;
    default:
      console.log('learnContent', learnContent);
      throw new Error('bcd8956ecc');
  }
  globalThis.calculateSizeParams?.();
}

/** An instruction, an info screen or a task as a lesson would show it. */
export function PopupLearnContentPreview({
  learnContent,
}: {
  learnContent: PopupLearnContent;
}): ReactElement {
  activate(learnContent);
  const { HeaderOfLearnContent, MainLearnContent } = globalThis;
  return (
    <Div backgroundColor="white">
      {HeaderOfLearnContent && <HeaderOfLearnContent />}
      {MainLearnContent && <MainLearnContent />}
    </Div>
  );
}
