import { cw, getAvailableHeight, screenWidth_native, widthMainLearnContent } from '@/layout/units';
import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';

/** A narrower column would make the sign too small to read. */
const MIN_SHARE_OF_STAGE = 0.5;
const MARGIN_CW = 12;

const widthBesideStage = () => screen.width - screenWidth_native();

/**
 * Whether pages are higher than their window, as with a browser's large letters or on a phone held sideways, and there is
 * room beside them. A sign and the answers under it would never be in sight together.
 */
function getIfWindowIsLow(): boolean {
  const isRoomBeside = widthBesideStage() >= screenWidth_native() * MIN_SHARE_OF_STAGE;
  return screen.height < getAvailableHeight() && isRoomBeside;
}

/** In a low window it is as high as that, and has its signs beside the answers. */
export function heightLearnScreen(): number {
  return getIfWindowIsLow() ? screen.height : getAvailableHeight();
}

/** The width of the column beside the answers. Zero where signs stand above them, or in a chat. */
export function widthSignColumn(): number {
  if (!getIfWindowIsLow() || gState.isInChatLesson || gState.popupLearnContent) return 0;
  return Math.min(screenWidth_native(), widthBesideStage());
}

/** The greatest width of a sign, or of several side by side. */
export function widthSignArea(): number {
  const column = widthSignColumn();
  return column ? Math.min(widthMainLearnContent(), column - 2 * cw(MARGIN_CW)) : widthMainLearnContent();
}
