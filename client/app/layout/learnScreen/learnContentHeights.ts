import { topBarHeight } from '@/layout/barHeights';
import { bottomBarParams, continueBarHeights } from '@/layout/bottomBarParams';
import { cw } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { getSizeParams } from './getSizeParams';
import { heightLearnScreen, widthSignColumn } from './signColumn';
import { taskLayoutParams } from './taskLayoutParams';

/** Returns the height between top bar, header band and bottom bar. */
export function heightMainLearnContent(): number {
  const headerBand = getIfInLessonFrame() ? heightLearnContentHeader() : 0;
  return heightUnderTopBar() - headerBand - bottomBarSectionHeight();
}

export function heightUnderTopBar(): number {
  return heightLearnScreen() - topBarHeight();
}

/** Returns the height that lesson content may use behind the bottom bar. It can be scrolled out from there. */
export function heightBehindBottomBar(): number {
  if (!gState.activeTask && !widthSignColumn()) return 0;
  return Math.max(0, bottomBarSectionHeight() - cw(bottomBarParams.gapAboveButtonCW));
}

/** Returns the height for signs beside the answers, or undefined if signs stand above the answers. */
export function heightSignColumn(): number | undefined {
  return widthSignColumn() ? heightMainLearnContent() + heightBehindBottomBar() : undefined;
}

/** Whether the current lesson or practice shows the header band. */
function getIfInLessonFrame(): boolean {
  return (
    gState.isInNormalLesson ||
    gState.isInStaticLesson ||
    gState.isDoingTaskRepetition ||
    Boolean(gState.activeLessonHistory?.getIfToShowFullConvoVid()) ||
    gState.activePage === 'ScreenTestingPage' ||
    gState.activePage === 'LessonInfoScreenPage'
  );
}

export function heightLearnContentHeader(): number {
  return getSizeParams().getLearnContentHeader() ?? 0;
}

export function bottomBarSectionHeight(): number {
  const { activeTask } = gState;
  if (activeTask?.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS') {
    return getIfMatchGameHasButton() ? cw(bottomBarParams.heightButtonSectionCW) : 0;
  }
  if (activeTask) return cw(bottomBarParams.heightBottomBarSectionCW);
  if (gState.activeFullConvoVidUrl) return 0;
  if (gState.activeLessonInfoScreen) return cw(continueBarHeights.heightOuterContinueInfoScreenCW);
  if (gState.isInConversationLesson) return cw(continueBarHeights.heightOuterContinueConversationLessonCW);
  return cw(continueBarHeights.heightOuterContinueCW);
}

export function getIfMatchGameHasButton(): boolean {
  const { hideBottomButtonInLessons } = taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS;
  return (gState.isInNormalLesson || gState.isInStaticLesson) && !hideBottomButtonInLessons;
}

/** Whether the bottom bar is hidden: a practice of one match task has only its options to press. */
export function getIfSingleTaskNoBottomBar(): boolean {
  return (
    gState.isDoingSingleTaskRepetition &&
    gState.activeTask?.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS'
  );
}
