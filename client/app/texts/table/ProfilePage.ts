import type { TextGroup } from './entries';

export const ProfilePage = {
  'Give feedback': { English: 'Help Center', British: 'Help Centre' },
  'Issue successfully reported!': {},
  'Sure?': {},
  'Are you sure that you want to delete your account?': {},
  'Log in first': {},
  'To delete your account, log in.': {},
  'You deleted the account': {},
  'Oops! Something went wrong. We have been notified and will try to fix the error.': {},
} satisfies TextGroup;
