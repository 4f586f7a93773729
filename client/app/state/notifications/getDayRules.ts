import type { MacroType } from './types/NotificationType';

/** The types of reminder allowed on a day: for a single one, or for one by day and one in the evening. */
export type DayRule = { single: MacroType[] } | { daily: MacroType[]; evening: MacroType[] };

/** Returns the rules by the number of days since the last active day. */
export function getDayRules(): Record<number, DayRule> {
  const usual: MacroType[] = ['Progress reminder', 'Standard reminder'];
  const comeback: MacroType[] = ['Standard reminder', 'Comeback reminder', 'Progress reminder'];
  return {
    1: { daily: usual, evening: ['Streak saver (oh wow)'] },
    2: { daily: usual, evening: ['Streak saver (uh oh)'] },
    3: { daily: usual, evening: usual },
    4: { single: ['Standard reminder', 'Comeback reminder'] },
    5: { single: comeback },
    6: { single: comeback },
    7: { daily: comeback, evening: ['Shutdown message'] },
    30: { single: ['Comeback reminder'] },
  };
}
