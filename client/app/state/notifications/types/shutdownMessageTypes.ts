import { trans } from '@/texts/trans';
import type { NotificationTypeEntry } from './NotificationType';

export const shutdownMessageTypes: NotificationTypeEntry[] = [
  {
    type: 'Not Working',
    fun: () => ({
      header: trans("It's okay."),
      subHeader: trans("I've had a great time learning with you 🥲 I'm going to stop sending these for now."),
    }),
  },
];
