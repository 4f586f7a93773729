import type { TextGroup } from './entries';

export const SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS = {
  'What is being signed?': {},
  'Choose the correct translation': {},
  'Guess the correct translation': { English: 'Choose the correct translation' },
} satisfies TextGroup;
