/** Apple's codes for the answer to the tracking prompt. */
export const trackingStatus = { not_determined: 0, restricted: 1, denied: 2, authorized: 3 };

export function describeTrackingStatus(status: number): string {
  const [name] = Object.entries(trackingStatus).find(([, number]) => number === status) ?? [];
  return name ?? `unknown_${status}`;
}
