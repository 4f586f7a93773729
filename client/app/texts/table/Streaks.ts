import type { TextGroup } from './entries';

export const Streaks = {
  '1 day': {},
  '[n] days (more than one)': { English: (days: number) => `${days} days` },
  'day streak (singular)': { English: 'day streak' },
} satisfies TextGroup;
