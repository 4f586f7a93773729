import { cw, screenWidth_native } from '@/layout/units';

const MAX_STANDARD_WIDTH_FRACTION = 1.2;
const SCREEN_WIDTH_FRACTION = 0.77;

/** Width of the signs in chats and conversations, and the greatest width of bubbles and captions. In pixels. */
export function conversationVideoWidth(options: { constrainedScreenWidth?: number } = {}): number {
  const width = options.constrainedScreenWidth ?? screenWidth_native();
  return Math.min(MAX_STANDARD_WIDTH_FRACTION * cw(), SCREEN_WIDTH_FRACTION * width);
}
