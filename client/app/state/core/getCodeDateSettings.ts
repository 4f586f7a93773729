const TWELVE_HOURS_MS = 43_200_000;

/** Returns the settings for the build date. `devMs` is the time until which the device counts as a developer's. */
export function getCodeDateSettings(codeDateMs: number, devMs: number | null = null) {
  const codeDateObj = new Date(codeDateMs);
  const devMS = devMs || codeDateMs;
  if (devMS - codeDateMs > TWELVE_HOURS_MS) throw new Error('3AP4q');
  // "Fri, 05 Jun 2026 00:50:50 GMT" without the weekday, the seconds and the zone
  return { codeDateMs, codeDateObj, codeDate: codeDateObj.toUTCString().slice(5, -7), devMS };
}
