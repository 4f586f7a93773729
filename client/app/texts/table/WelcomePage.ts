import type { TextGroup } from './entries';

export const WelcomePage = {
  'Welcome to ASL Ottel 👋': {},
  'Get started': {},
  'I already have an account': {},
  "Let's create your profile": {},
  "Creating your profile ensures that you don't lose your progress": {},
  'Try us first': {},
  Later: {},
} satisfies TextGroup;
