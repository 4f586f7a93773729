import type { TextGroup } from './entries';

export const WelcomePage = {
  'Welcome to ASL Ottel 👋': {},
  'Get started': {},
  'I already have an account': {},
} satisfies TextGroup;
