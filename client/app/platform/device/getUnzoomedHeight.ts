/** Firefox's own bars, without zoom. */
const FIREFOX_BARS_HEIGHT = 85;
const MAX_ZOOM = 5;
/** Wider frames hold tabs or a sidebar. Firefox may have less than its usual bars on top then. */
const MAX_FRAME_WIDTH = 20;

type WindowSize = Pick<Window, 'innerWidth' | 'innerHeight' | 'outerWidth' | 'outerHeight'>;

/**
 * Returns the height of the browser's window as it is without zoom. Firefox gives `outerHeight` in zoomed pixels, and tells
 * no page how far it is zoomed: only its bars do, which zoom leaves alone.
 */
export function getUnzoomedHeight(size: WindowSize, isFirefox = 'mozInnerScreenX' in window): number {
  const { innerWidth, innerHeight, outerWidth, outerHeight } = size;
  const zoom = FIREFOX_BARS_HEIGHT / (outerHeight - innerHeight);
  const isZoomed = zoom > 1 && zoom <= MAX_ZOOM && outerWidth - innerWidth < MAX_FRAME_WIDTH;
  return isFirefox && isZoomed ? outerHeight * zoom : outerHeight;
}
