import type { TextGroup } from './entries';

export const BottomBar = {
  Continue: {},
  'Check answer': {},
  'Next question': {},
  'Slow motion': {},
  'Continue [bottom bar]': { English: 'Next' },
  'Speed [bottom bar]': { English: 'Speed' },
  'Choose an option to go further': {},
} satisfies TextGroup;
