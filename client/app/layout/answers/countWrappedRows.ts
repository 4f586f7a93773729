/** How many rows things of these widths fill when each row takes as many as fit. */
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
