import type { TextGroup } from './entries';

export const Practice = {
  "Let's practice!": {},
  "Refresh what you've learned and build confidence": {},
  'Learn more signs first': {},
  "Practice features unlock after you've completed more lessons": {},
  'Go to lessons': {},
  'First you need to do more lessons': {},
  'First you need to add at least 5 signs': {},
  'First you need to add at least 5 non-sentence signs': {},

  // For screen readers
  '[practice], not available yet': { English: (practice: string) => `${practice}, not available yet` },

  Quiz: {},
  'Refresh your memory with mixed questions': {},
  Flashcards: {},
  'Check your memory at your own pace': {},
  'Sign matching': {},
  'Refresh your memory with matching-practice': {},
  'Learn signs by matching': {},
  'Alphabet matching': {},
  'Fingerspell-matching': {},
  'Learn fingerspelling with matching-practice': {},

  'Go back': {},
  Beginner: {},
  'Slowly letter by letter': {},
  Intermediate: {},
  'Faster fingerspelling speed': {},
  'Score 90% or more on "Beginner" to unlock': {},
  Advanced: {},
  'Like a native signer': {},
  'Score 90% or more on "Intermediate" to unlock': {},

  'Do you know this sign?': {},
  'Show me': {},
  'How well did you remember this?': {},
  'Not really': {},
  'Sort of': {},
  'Very well': {},
} satisfies TextGroup;
