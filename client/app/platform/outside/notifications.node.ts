import type { NotificationPermission, NotificationService, ScheduledReminder } from './notifications';

const scheduled: ScheduledReminder[] = [];

/** The state of a simulated device, and the answer of its owner to the permission prompt. */
export const reminderDevice = {
  scheduled,
  permission: { status: 'undetermined', canAskAgain: true } as NotificationPermission,
  answer: { status: 'granted', canAskAgain: true } as NotificationPermission,
  timesAsked: 0,
};

/** Stores scheduled reminders, and shows none. */
export const notifications: NotificationService = {
  getPermission: async () => reminderDevice.permission,
  async requestPermission() {
    reminderDevice.timesAsked++;
    reminderDevice.permission = reminderDevice.answer;
    return reminderDevice.permission;
  },
  async schedule(reminder) {
    scheduled.push(reminder);
  },
  async cancelAll() {
    scheduled.length = 0;
  },
  getPushToken: async () => null,
};
