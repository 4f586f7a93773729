import { assets } from '@/assets/assets';
import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { cw, fs, screenWidth_native } from '@/layout/units';
import { lessonTileLayoutParams as params } from './lessonTileLayoutParams';

const MAX_SHARE_OF_SCREEN = 0.95;

/** All lengths are pixels. */
export interface ContinueBubbleLayout {
  bubbleWidth: number;
  bubbleHeight: number;
  /** Height without the tip. */
  bubbleBodyHeight: number;
  bottomGap: number;
  /** Range of the floating movement. */
  deltaGap: number;
  bubbleContentXOffset: number;
  textYOffset: number;
}

/** Returns the sizes of the bubble: a little wider than its tile, or wider for a long text. */
export function getContinueBubbleLayout(
  tileWidth: number,
  { bubbleText }: { bubbleText?: string } = {},
): ContinueBubbleLayout {
  const bubbleWidth = getBubbleWidth(tileWidth, bubbleText);
  const bubbleHeight = assets.getHeight({ type: 'Lottie_BubbleWithSparkles', width: bubbleWidth });
  return {
    bubbleWidth,
    bubbleHeight,
    bubbleBodyHeight: bubbleHeight * (1 - params.continueBubbleTipHeightFraction),
    bottomGap: cw(params.bottomGapCW),
    deltaGap: cw(params.wiggleHeightCW),
    bubbleContentXOffset: (params.continueBubbleVisualCenterXFraction - 0.5) * bubbleWidth,
    textYOffset: cw(params.continueBubbleTextYOffsetCW),
  };
}

function getBubbleWidth(tileWidth: number, text?: string): number {
  const usualWidth = tileWidth * params.continueBubbleWidthToTileWidthRatio;
  if (!text) return usualWidth;
  const fontSize = fs(params.continueTextFontSizeFS);
  const padding = Math.round(fontSize * params.continueBubbleMinSideWhitespaceToFontSizeRatio);
  const textWidth = getTextLengthEstimate(text, params.continueTextBoldLevel, fontSize);
  const neededWidth = (textWidth + 2 * padding) / params.continueBubbleTextSafeWidthFraction;
  const widest = Math.min(
    tileWidth * params.continueBubbleMaxWidthToTileWidthRatio,
    screenWidth_native() * MAX_SHARE_OF_SCREEN,
  );
  return Math.min(Math.max(usualWidth, widest), Math.max(usualWidth, neededWidth));
}
