import { comebackReminderTypes } from './comebackReminderTypes';
import { type MacroType, NotificationType, type NotificationTypeEntry } from './NotificationType';
import { progressReminderTypes } from './progressReminderTypes';
import { shutdownMessageTypes } from './shutdownMessageTypes';
import { standardReminderTypes } from './standardReminderTypes';
import { streakSaverOhWowTypes, streakSaverUhOhTypes } from './streakSaverTypes';

const entriesByMacroType: Record<MacroType, NotificationTypeEntry[]> = {
  'Standard reminder': standardReminderTypes,
  'Progress reminder': progressReminderTypes,
  'Streak saver (oh wow)': streakSaverOhWowTypes,
  'Streak saver (uh oh)': streakSaverUhOhTypes,
  'Comeback reminder': comebackReminderTypes,
  'Shutdown message': shutdownMessageTypes,
};

/** All types of reminder by name. */
export const notificationTypeRegistry: Record<string, NotificationType> = Object.fromEntries(
  Object.entries(entriesByMacroType).flatMap(([macroType, entries]) =>
    entries.map((entry) => [entry.type, new NotificationType(macroType as MacroType, entry)]),
  ),
);
