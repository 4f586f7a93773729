/** Maximum height of a sign box, as a multiple of its width. Taller boxes would cut off hands. */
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
