import type { NotificationDoor, NotificationPermission, ScheduledReminder } from './notifications';

const scheduled: ScheduledReminder[] = [];

/** What a test finds on the device, and what its owner answers when the system asks. */
export const reminderDevice = {
  scheduled,
  permission: { status: 'undetermined', canAskAgain: true } as NotificationPermission,
  answer: { status: 'granted', canAskAgain: true } as NotificationPermission,
  timesAsked: 0,
};

/** Keeps the reminders as a device does, and shows none. */
export const notifications: NotificationDoor = {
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
