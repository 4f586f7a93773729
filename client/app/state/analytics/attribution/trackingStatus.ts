/** What Apple's numbers for the learner's answer mean. */
export const trackingStatus = { not_determined: 0, restricted: 1, denied: 2, authorized: 3 };

export function describeTrackingStatus(status: number): string {
  const [name] = Object.entries(trackingStatus).find(([, number]) => number === status) ?? [];
  return name ?? `unknown_${status}`;
}
