/** Sign boxes get no taller than this times their width. */
export const maxHeightToWidthMainSign = 1.25;

export function capHeightByMaxHeightToWidth({
  height,
  width,
  maxHeightToWidth = maxHeightToWidthMainSign,
}: {
  height: number;
  width: number;
  maxHeightToWidth?: number;
}): number {
  return width ? Math.min(height, width * maxHeightToWidth) : height;
}
