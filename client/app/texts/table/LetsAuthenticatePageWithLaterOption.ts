import type { TextGroup } from './entries';

export const LetsAuthenticatePageWithLaterOption = {
  "Let's create your profile": {},
  "Creating your profile ensures that you don't lose your progress": {},
  'Try us first': {},
  Later: {},
} satisfies TextGroup;
