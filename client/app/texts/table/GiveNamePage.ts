import type { TextGroup } from './entries';

export const GiveNamePage = {
  'What is your first name?': {},
} satisfies TextGroup;
