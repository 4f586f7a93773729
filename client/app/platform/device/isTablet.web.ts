/** iPads identify as Macs, but no Mac has a touch screen. */
export const isTablet =
  /iPad|Tablet|Android(?!.*Mobile)/.test(navigator.userAgent) ||
  (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1);
