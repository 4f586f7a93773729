import { Component, type ReactElement } from 'react';
import { gState } from '@/state/core/gState';
import { Div } from '../Div';
import type { PopupLearnContent } from './overlays';

const activeFields = ['activeInstruction', 'activeLessonInfoScreen', 'activeTask'] as const;

/** State of the lesson below the preview. Restored when the last preview closes. */
let setAside: Partial<typeof gState> | null = null;

/** Puts the content into `gState`, from which the parts of the learn screen render. */
function activate(learnContent: PopupLearnContent): void {
  setAside ??= Object.fromEntries(activeFields.map((field) => [field, gState[field]]));
  for (const field of activeFields) gState[field] = null;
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

/** Previews an instruction, an info screen or a task as a lesson shows it, without recording answers. */
export class PopupLearnContentPreview extends Component<{ learnContent: PopupLearnContent }> {
  constructor(props: { learnContent: PopupLearnContent }) {
    super(props);
    activate(props.learnContent);
  }

  componentWillUnmount(): void {
    if (gState.popupLearnContent) return;
    Object.assign(gState, setAside);
    setAside = null;
    if (activeFields.some((field) => gState[field])) globalThis.calculateSizeParams?.();
  }

  render(): ReactElement {
    const { HeaderOfLearnContent, MainLearnContent } = globalThis;
    return (
      <Div backgroundColor="white">
        {HeaderOfLearnContent && <HeaderOfLearnContent />}
        {MainLearnContent && <MainLearnContent />}
      </Div>
    );
  }
}
