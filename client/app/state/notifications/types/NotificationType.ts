import { gState } from '@/state/core/gState';
import { NotificationCandidate } from './NotificationCandidate';

/** The purpose of a reminder. `getDayRules` lists the purposes allowed on each day. */
export type MacroType =
  | 'Standard reminder'
  | 'Progress reminder'
  | 'Streak saver (oh wow)'
  | 'Streak saver (uh oh)'
  | 'Comeback reminder'
  | 'Shutdown message';

/** A word to ask for, by type of reminder. Chosen once per plan, because that checks every known sign. */
export type WordsToAskFor = Map<string, string | undefined>;

/** The time at which a reminder will be read. */
export interface Slot {
  macroType: MacroType;
  /** Calendar days from today. Undefined in previews, whose texts needn't be true today. */
  daysFromNow?: number;
  name?: string;
  timeOfDay?: 'MORNING' | 'AFTERNOON' | 'EVENING';
  /** The words of the current plan. */
  wordsToAskFor?: WordsToAskFor;
}

/** A reminder's title and text, or why it has none for the slot. */
export type Wording = { header: string; subHeader: string } | { cantShowReason: string };

export interface NotificationTypeEntry {
  type: string;
  fun: (slot: Slot) => Wording;
  /** Only describes reminders that were sent earlier, and is never chosen again. */
  inactive?: true;
}

export class NotificationType {
  readonly macroType: MacroType;
  readonly candidateGenerator: (slot: Slot) => NotificationCandidate;
  private readonly inactive: boolean;

  constructor(macroType: MacroType, { type, fun, inactive }: NotificationTypeEntry) {
    this.macroType = macroType;
    this.candidateGenerator = (slot) => new NotificationCandidate({ type, macroType, ...fun(slot) });
    this.inactive = Boolean(inactive);
  }

  getMacroType(): MacroType {
    return this.macroType;
  }

  getInactive(): boolean {
    return this.inactive;
  }

  /** Returns the texts for a slot, with the learner's first name if known. */
  getCandidate(slot: Slot): NotificationCandidate {
    const name = gState.nameOfUser?.trim().split(/\s+/)[0];
    return this.candidateGenerator({ name, ...slot });
  }
}
