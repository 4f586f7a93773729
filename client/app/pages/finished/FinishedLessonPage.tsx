import type { ReactElement } from 'react';
import { goFurther } from '@/navFlow/goFurther';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { precacheRepetitionAvailability } from '@/state/repetition/practiceAvailability';
import { Page } from '../Page';
import { FinishedScreen } from './FinishedScreen';
import { prepareNextLessons } from './prepareNextLessons';

const PRACTICE_AVAILABILITY_DELAY_MS = 2000;

const finishedLessonPageSettings = new PageSettings({
  topBar: { showExitIcon: true, showFlagIcon: true },
  onPressBackOrExitIcon: () => goFurther('Exit from FinishedLessonPage'),
});

/** The page after a lesson. Plans the next lesson in the background. */
export class FinishedLessonPage extends Page {
  private stopPreparing?: () => void;

  constructor(props: object) {
    super(props, 'FinishedLessonPage', finishedLessonPageSettings);
    // Only reported, because the page can be shown without a lesson
    if (!gState.activeLesson) reportLocal('2c7a357e2e');
  }

  extraComponentDidMount(): void {
    this.stopPreparing = prepareNextLessons();
    precacheRepetitionAvailability(PRACTICE_AVAILABILITY_DELAY_MS);
  }

  extraComponentWillUnmount(): void {
    this.stopPreparing?.();
  }

  render(): ReactElement {
    return <FinishedScreen />;
  }
}
