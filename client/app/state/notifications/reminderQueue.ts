let last: Promise<void> = Promise.resolve();

/** Runs jobs one at a time, so that none cancels reminders that another is still scheduling. */
export function queueReminderJob(work: () => Promise<void>): Promise<void> {
  last = last.then(work);
  return last;
}
