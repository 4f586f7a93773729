/** Returns the number of rows that items of these widths fill in a wrapping container. */
export function countWrappedRows(widths: number[], containerWidth: number, gap: number): number {
  let rows = 0;
  let rowWidth = Number.POSITIVE_INFINITY;
  for (const width of widths) {
    if (rowWidth + gap + width <= containerWidth) {
      rowWidth += gap + width;
    } else {
      rows++;
      rowWidth = width;
    }
  }
  return rows;
}
