/** Splits the total into batches of about the given size. They differ by at most one; the larger ones come last. */
export function distributeBatches(total: number, size: number): number[] {
  if (total <= 0) return [];
  if (size <= 0) return [total];
  const count = Math.max(1, Math.round(total / size));
  const smaller = Math.floor(total / count);
  const countOfLarger = total - smaller * count;
  return Array.from({ length: count }, (_, index) =>
    index >= count - countOfLarger ? smaller + 1 : smaller,
  );
}
