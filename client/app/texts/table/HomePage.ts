import type { TextGroup } from './entries';

export const HomePage = {
  Start: { English: 'Continue' },
  'Unit [n]': { English: (n: number) => `Unit ${n}` },
} satisfies TextGroup;
