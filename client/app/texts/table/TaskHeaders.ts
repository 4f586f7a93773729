import type { TextGroup } from './entries';

/** What the learner is asked to do, where a task has no header of its own. */
export const TaskHeaders = {
  'Fill in the missing sign': {},
  'Match signs with translations': {},
  'Pick the correct meaning': {},
  'Pick the correct sign': {},
  'Pick the correct letter': {},
  'Pick the correct word': {},
  'Pick out signs in the correct order': {},
  'Translate to English': {},
  'Pick out [luText]': { English: (luText: string) => `Pick out ${luText}` },
  'Spell what is being signed': {},
} satisfies TextGroup;
