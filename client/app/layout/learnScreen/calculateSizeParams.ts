import { getDrawnSize } from '@/layout/fontScale';
import { cw, fs } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { getTextSectionsHeightEstimate } from './answerHeights';
import { capHeightByMaxHeightToWidth } from './capHeightByMaxHeightToWidth';
import { getHeaderBandTextHeight, getTaskInternalHeaderHeightEstimate } from './headerHeights';
import { getIfSingleTaskNoBottomBar, heightMainLearnContent, heightSignColumn } from './learnContentHeights';
import { planTask } from './planTask';
import { SizeParams } from './SizeParams';
import { widthSignArea, widthSignColumn } from './signColumn';
import { getIfPlentyOfVerticalSpace, taskLayoutParams } from './taskLayoutParams';

const PADDING_TOP_HEADER_BAND_CW = 20;
const PADDING_BOTTOM_HEADER_BAND_CW = 10;
const EXTRA_PADDING_CW = 15;

/**
 * Minimum height in points, on every phone: in a lower box, fingers can't be told apart. Long texts in a large font
 * reduce the sign no further. The content then continues behind the bottom bar, and scrolls.
 */
export const MIN_HEIGHT_MAIN_SIGN = 140;
/** Ottel is a drawn character who signs nothing, so she may be smaller. */
const MIN_HEIGHT_OTTEL_CW = 100;

const infoScreenParams = {
  fontSizeFS: 14,
  lineHeightFS: 18,
  gapBetweenParagraphsFS: 2,
  signHeightFraction: 0.96,
  marginUnderSignCW: 30,
  maxHeightOneSignFraction: 0.75,
};

/**
 * Computes the sizes of the learn screen for its current element, without measuring. Call it after changing the
 * element, then notify. Screens read the result with `getSizeParams`.
 */
export function calculateSizeParams(): void {
  prodWrap(planLearnScreen, 'calculateSizeParams');
}

function planLearnScreen(): void {
  const sizes = new SizeParams();
  // Set before the computation, because the functions below read it
  gState.sizeParams = sizes;
  const { activeTask, activeLessonInfoScreen, activeFullConvoVidUrl } = gState;

  sizes.setLearnContentHeader(getHeaderBandTextHeight());
  sizes.incrementLearnContentHeaderPaddingTop(cw(PADDING_TOP_HEADER_BAND_CW));
  sizes.incrementLearnContentHeaderPaddingBottom(cw(PADDING_BOTTOM_HEADER_BAND_CW));
  if (activeTask) sizes.setLearnContentHeader(0);

  const height = heightMainLearnContent();
  if (activeFullConvoVidUrl) return;
  if (activeTask) planTaskScreen(activeTask, sizes, height);
  else if (activeLessonInfoScreen) {
    sizes.setHeightMainSign(getSignHeightOnInfoScreen(activeLessonInfoScreen, height));
  }
}

function planTaskScreen(task: App.Task, sizes: SizeParams, height: number): void {
  const headerHeight = getTaskInternalHeaderHeightEstimate();
  const paddingBottom = cw(getPaddingBottomTaskContentCW(task.taskType, getIfSingleTaskNoBottomBar()));
  sizes.setTaskInternalHeaderHeight(headerHeight);
  sizes.setTaskContentPaddingBottom(paddingBottom);

  const freeHeight = Math.max(0, height - headerHeight - paddingBottom);
  const plan = planTask(task, freeHeight);
  if (plan) {
    Object.assign(sizes, plan);
    const isOttel = task.taskType === 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION';
    const minHeight = isOttel ? cw(MIN_HEIGHT_OTTEL_CW) : MIN_HEIGHT_MAIN_SIGN;
    const signHeight = heightSignColumn() ?? Math.max(minHeight, freeHeight - plan.heightNonSignSection);
    sizes.setHeightMainSign(capHeightByMaxHeightToWidth({ height: signHeight, width: getSignWidth(task) }));
  }
  if (
    !widthSignColumn() &&
    getIfPlentyOfVerticalSpace(task.taskType) &&
    !bothQuestionAndAnswerScreenIsOptionRowsOnly(task.taskType)
  ) {
    sizes.incrementLearnContentHeaderPaddingTop(cw(EXTRA_PADDING_CW));
  }
}

/** Returns the padding under a task. */
export function getPaddingBottomTaskContentCW(taskType: App.TaskType, noBottomBar: boolean): number {
  const params = taskLayoutParams[taskType];
  return noBottomBar && 'paddingBottomTaskContentCW_noBottomBar' in params
    ? params.paddingBottomTaskContentCW_noBottomBar
    : params.paddingBottomTaskContentCW;
}

/** Returns the width of the main sign: half the area if a question shows two signs side by side. */
function getSignWidth(task: App.Task): number {
  if (!('getLu2' in task) || !task.getLu2()) return widthSignArea();
  const { gapBetweenLuBoxesCW } = taskLayoutParams.SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS;
  return (widthSignArea() - cw(gapBetweenLuBoxesCW)) / 2;
}

/** Whether the answer area of the task type consists of text options only. */
export function bothQuestionAndAnswerScreenIsOptionRowsOnly(taskType: App.TaskType): boolean {
  return (
    taskType === 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION' ||
    taskType === 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION' ||
    taskType === 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS' ||
    taskType === 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS'
  );
}

/** Returns the height of each sign box of an info screen. */
function getSignHeightOnInfoScreen(infoScreen: App.LessonInfoScreen, height: number): number {
  const params = infoScreenParams;
  const signs = infoScreen.getSignsToShow();
  if (signs.length > 2) throw new Error('7e488740eb');
  if (signs.length === 0) return 0;
  const margin = cw(params.marginUnderSignCW);
  const column = heightSignColumn();
  if (column) return (column - margin) / signs.length;
  const textHeight = getTextSectionsHeightEstimate({
    strArr: infoScreen.getTextParagraphs(),
    distanceBetweenSections: fs(params.gapBetweenParagraphsFS),
    fontSize: fs(params.fontSizeFS),
    lineHeight: getDrawnSize(params.lineHeightFS),
    fontFamily: 'Regular',
  });
  const available = (height - textHeight) * (infoScreen.getSignHlSf() || params.signHeightFraction) - margin;
  const signHeight =
    signs.length === 2 ? available / 2 : Math.min(available, height * params.maxHeightOneSignFraction);
  return Math.max(MIN_HEIGHT_MAIN_SIGN, signHeight);
}

globalThis.calculateSizeParams = calculateSizeParams;
