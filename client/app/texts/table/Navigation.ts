import type { TextGroup } from './entries';

export const Navigation = {
  Home: {},
  Practice: {},
  Signs: {},
  Profile: {},
  'Failed to load page. Please try again.': {},
  'Something seems wrong with the server connection.': {},
  'Log in': {},
  'Try again': {},
  'No access': {},
} satisfies TextGroup;
