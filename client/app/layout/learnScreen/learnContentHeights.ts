import { topBarHeight } from '@/layout/barHeights';
import { bottomBarParams, continueBarHeights } from '@/layout/bottomBarParams';
import { cw } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { getSizeParams } from './getSizeParams';
import { heightLearnScreen, widthSignColumn } from './signColumn';
import { taskLayoutParams } from './taskLayoutParams';

/** What the top bar, the header band and the bottom bar leave to the learn content. */
export function heightMainLearnContent(): number {
  const headerBand = getIfInLessonFrame() ? heightLearnContentHeader() : 0;
  return heightUnderTopBar() - headerBand - bottomBarSectionHeight();
}

export function heightUnderTopBar(): number {
  return heightLearnScreen() - topBarHeight();
}

/** What is too tall goes on behind the bottom bar, and can be scrolled out from under it. */
export function heightBehindBottomBar(): number {
  if (!gState.activeTask && !widthSignColumn()) return 0;
  return Math.max(0, bottomBarSectionHeight() - cw(bottomBarParams.gapAboveButtonCW));
}

/** The height of signs beside the answers. Nothing where they stand above them, and share it with them. */
export function heightSignColumn(): number | undefined {
  return widthSignColumn() ? heightMainLearnContent() + heightBehindBottomBar() : undefined;
}

/** Where the header band is drawn over the content. */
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

/** A practice of single match tasks has nothing to press but the options. */
export function getIfSingleTaskNoBottomBar(): boolean {
  return (
    gState.isDoingSingleTaskRepetition &&
    gState.activeTask?.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS'
  );
}
