const createTimeSince =
  (msPerUnit: number, errorCode: string) => (time: Date | number | null | undefined) => {
    if (time !== null && time !== undefined) return (Date.now() - Number(time)) / msPerUnit;
    reportLocal(errorCode);
    return null;
  };

/** Returns fractional seconds, negative for future times, or undefined without a time. */
export const getSecondsSince = createTimeSince(1000, '55b8f07f36');
export const getMinutesSince = createTimeSince(60_000, '03345888e6');
export const getHoursSince = createTimeSince(3_600_000, '539feae316');
export const getDaysSince = createTimeSince(86_400_000, '539feae316');
