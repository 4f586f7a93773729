const ranks = new Map([
  ['Initiated', 1],
  ['Exited', 2],
  ['Completed', 3],
]);

/** Returns the later status: the status of a learner never goes back. */
export function higherOnboardingStatus<Status extends string | null | undefined>(
  current: Status,
  candidate: Status,
): Status {
  const getRank = (status: Status) => ranks.get(status ?? '') ?? 0;
  if (!candidate) return current;
  return getRank(candidate) > getRank(current) ? candidate : current;
}
