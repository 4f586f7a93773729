import type { TextGroup } from './entries';

export const SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE = {
  'Pick out signs in the correct order': {},
} satisfies TextGroup;
