import { MIN_HEIGHT_MAIN_SIGN } from '@/layout/learnScreen/calculateSizeParams';
import { heightUnderTopBar } from '@/layout/learnScreen/learnContentHeights';
import { widthSignColumn } from '@/layout/learnScreen/signColumn';
import { cw, screenWidth_native } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { conversationUiParams } from './conversationUiParams';

const MAX_STANDARD_WIDTH_FRACTION = 1.2;
const SCREEN_WIDTH_FRACTION = 0.77;

/** The usual width of signs in chats and conversations, and the greatest width of bubbles and captions. In pixels. */
export function conversationVideoWidth(): number {
  return Math.min(MAX_STANDARD_WIDTH_FRACTION * cw(), SCREEN_WIDTH_FRACTION * screenWidth_native());
}

/** On small screens signs are smaller, so that they stay in sight while a question about them is open. */
export function getConversationSignSize(): { width: number; height: number } {
  const { heightToWidthRatio, maxHeightFraction, maxHeightFractionBesideQuestion } =
    conversationUiParams.sign;
  const fraction = getIfQuestionsStandBeside() ? maxHeightFractionBesideQuestion : maxHeightFraction;
  const maxHeight = Math.max(MIN_HEIGHT_MAIN_SIGN, fraction * heightUnderTopBar());
  const height = Math.min(conversationVideoWidth() * heightToWidthRatio, maxHeight);
  return { width: height / heightToWidthRatio, height };
}

/** In low windows, whatever belongs to a sign of a conversation stands beside it. */
export function getIfQuestionsStandBeside(): boolean {
  return gState.isInConversationLesson && widthSignColumn() > 0;
}
