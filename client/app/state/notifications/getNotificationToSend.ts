import { Notification } from '@/state/progress/records/Notification';
import { getDaysBetween } from '@/state/time/calendar';
import { getDaysSince } from '@/state/time/timeSince';
import type { NotificationCandidate } from './types/NotificationCandidate';
import type { MacroType, WordsToAskFor } from './types/NotificationType';
import { notificationTypeRegistry } from './types/notificationTypeRegistry';

/** Reminders that were sent or are planned before this slot. */
export interface EarlierReminders {
  countByType: Map<string, number>;
  lastWhenByType: Map<string, Date>;
  /** The types of the latest two reminders, newest first. */
  recentTypes: string[];
  usedTexts: Set<string>;
  wordsToAskFor: WordsToAskFor;
}

interface SlotToFill extends EarlierReminders {
  when: Date;
  allowedMacroTypes: MacroType[];
}

const DAYS_UNTIL_FORGOTTEN = 10;
const DAYS_SINCE_NEVER = 999;

/** Returns the reminder for a slot, as different as possible from earlier ones, or null when none fits. */
export function getNotificationToSend(slot: SlotToFill): Notification | null {
  const [best] = getCandidates(slot)
    .map((candidate) => ({ candidate, order: getOrder(candidate, slot) }))
    .sort((a, b) => compare(a.order, b.order));
  if (!best) return null;
  const { candidate } = best;
  try {
    return new Notification({
      type: candidate.getType(),
      header: candidate.getHeader(),
      subHeader: candidate.getSubHeader(),
      when: slot.when,
    });
  } catch {
    return null;
  }
}

export function getTextKey(header: string | undefined, subHeader: string | undefined): string {
  return `${header}||${subHeader}`;
}

function getCandidates({ when, allowedMacroTypes, wordsToAskFor }: SlotToFill): NotificationCandidate[] {
  const daysFromNow = getDaysBetween(new Date(), when);
  return Object.values(notificationTypeRegistry).flatMap((type) => {
    const macroType = type.getMacroType();
    if (type.getInactive() || !allowedMacroTypes.includes(macroType)) return [];
    try {
      const candidate = type.getCandidate({ macroType, daysFromNow, wordsToAskFor });
      return candidate.getIfCanShow() ? [candidate] : [];
    } catch (error) {
      console.warn('A reminder could not be written', error);
      return [];
    }
  });
}

/** Returns sort keys: the smallest comes first, and the first difference decides. */
function getOrder(candidate: NotificationCandidate, slot: SlotToFill): number[] {
  const type = candidate.getType();
  const lastWhen = slot.lastWhenByType.get(type);
  // Negative when the type is already planned for a later day
  const daysSince = lastWhen ? getDaysSince(lastWhen)! : DAYS_SINCE_NEVER;
  return [
    Number(slot.recentTypes.includes(type)),
    -Math.min(daysSince, DAYS_UNTIL_FORGOTTEN),
    slot.countByType.get(type) ?? 0,
    Number(slot.usedTexts.has(getTextKey(candidate.getHeader(), candidate.getSubHeader()))),
    -daysSince,
    Math.random(),
  ];
}

function compare(a: number[], b: number[]): number {
  const index = a.findIndex((value, position) => value !== b[position]);
  return index < 0 ? 0 : a[index]! - b[index]!;
}
