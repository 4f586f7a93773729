import type { MacroType } from './types/NotificationType';

/** Which reminders may speak on a day: one, or one by day and one in the evening. */
export type DayRule = { single: MacroType[] } | { daily: MacroType[]; evening: MacroType[] };

/** By the number of days since the learner was last active. */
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
