const MS_PER_DAY = 86_400_000;

/** Days, with their fraction, from that time to now. Negative for a time that is still to come. */
export function getDaysSince(time: Date | number | null | undefined): number | null {
  if (time === null || time === undefined) {
    reportLocal('539feae316');
    return null;
  }
  return (Date.now() - Number(time)) / MS_PER_DAY;
}
