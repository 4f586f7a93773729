/** Height of Firefox's own bars without zoom. */
const FIREFOX_BARS_HEIGHT = 85;
const MAX_ZOOM = 5;
/** Wider frames hold tabs or a sidebar. Firefox may have less than its usual bars on top then. */
const MAX_FRAME_WIDTH = 20;

type WindowSize = Pick<Window, 'innerWidth' | 'innerHeight' | 'outerWidth' | 'outerHeight'>;

/**
 * Returns the height of the browser's window without zoom. Firefox reports `outerHeight` in zoomed pixels, but no zoom
 * factor. It follows from the height of Firefox's bars, which don't zoom.
 */
export function getUnzoomedHeight(size: WindowSize, isFirefox = 'mozInnerScreenX' in window): number {
  const { innerWidth, innerHeight, outerWidth, outerHeight } = size;
  const zoom = FIREFOX_BARS_HEIGHT / (outerHeight - innerHeight);
  const isZoomed = zoom > 1 && zoom <= MAX_ZOOM && outerWidth - innerWidth < MAX_FRAME_WIDTH;
  return isFirefox && isZoomed ? outerHeight * zoom : outerHeight;
}
