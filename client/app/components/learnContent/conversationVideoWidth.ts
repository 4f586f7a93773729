import { MIN_HEIGHT_MAIN_SIGN } from '@/layout/learnScreen/calculateSizeParams';
import { heightUnderTopBar } from '@/layout/learnScreen/learnContentHeights';
import { widthSignColumn } from '@/layout/learnScreen/signColumn';
import { cw, screenWidth_native } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { conversationUiParams } from './conversationUiParams';

const MAX_STANDARD_WIDTH_FRACTION = 1.2;
const SCREEN_WIDTH_FRACTION = 0.77;

/** Returns the default width of signs in chats and conversations, in pixels. Bubbles and captions are no wider. */
export function conversationVideoWidth(): number {
  return Math.min(MAX_STANDARD_WIDTH_FRACTION * cw(), SCREEN_WIDTH_FRACTION * screenWidth_native());
}

/** Returns the size of a sign. On small screens it is smaller, so that it stays in view above its question. */
export function getConversationSignSize(): { width: number; height: number } {
  const { heightToWidthRatio, maxHeightFraction, maxHeightFractionBesideQuestion } =
    conversationUiParams.sign;
  const fraction = getIfQuestionsStandBeside() ? maxHeightFractionBesideQuestion : maxHeightFraction;
  const maxHeight = Math.max(MIN_HEIGHT_MAIN_SIGN, fraction * heightUnderTopBar());
  const height = Math.min(conversationVideoWidth() * heightToWidthRatio, maxHeight);
  return { width: height / heightToWidthRatio, height };
}

/** Whether captions and questions stand beside their sign, as in low windows. */
export function getIfQuestionsStandBeside(): boolean {
  return gState.isInConversationLesson && widthSignColumn() > 0;
}
