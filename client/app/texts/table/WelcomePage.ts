import type { TextGroup } from './entries';

export const WelcomePage = {
  'Welcome to ASL Ottel 👋': {},
  "Let's create your profile": {},
} satisfies TextGroup;
