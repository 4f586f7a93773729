import type { TextGroup } from './entries';

export const LetsAuthenticatePageWithLaterOption = {
  "Let's create your profile": {},
  "Creating your profile ensures that you don't lose your progress": {},
  'Without one, your browser may delete it when you stay away for a week.': {},
  'Try us first': {},
  Later: {},
} satisfies TextGroup;
