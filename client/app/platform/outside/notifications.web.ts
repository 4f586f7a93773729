import type { NotificationService } from './notifications';

/** Browsers schedule nothing for a page that is closed. */
export const notifications: NotificationService = {
  getPermission: async () => ({ status: 'denied', canAskAgain: false }),
  requestPermission: async () => ({ status: 'denied', canAskAgain: false }),
  schedule: () => Promise.reject(new Error('Browsers have no reminders')),
  cancelAll: async () => {},
  getPushToken: async () => null,
};
