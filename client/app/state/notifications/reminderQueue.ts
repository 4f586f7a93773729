let last: Promise<void> = Promise.resolve();

/** One after the other: who renews the reminders first removes those that another is still scheduling. */
export function doAfterOtherReminderWork(work: () => Promise<void>): Promise<void> {
  last = last.then(work);
  return last;
}
