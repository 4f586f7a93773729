import type { TextGroup } from './entries';
import { Names } from './Names';

const appName = Names['[name of app]'].English;

/** Texts of the feedback dialogue and of sharing. */
export const Feedback = {
  'There is a wrong sign.': {},
  'A sign is not quite right.': {},
  'The sign is wrong.': {},
  'The sign is not quite right.': {},
  'My answer should have been accepted.': {},
  'Something else is wrong.': {},
  'Learn sign language with [name of app]': { English: `Learn sign language with ${appName}` },
  "I've enjoyed learning sign language with [name of app]. Maybe you would as well?": {
    English: `I've enjoyed learning sign language with ${appName}. Maybe you would as well?`,
  },
  'The link was copied': {},
} satisfies TextGroup;
