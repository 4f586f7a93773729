import type { TextGroup } from './entries';

export const ProfilePage = {
  'Give feedback': { English: 'Help Center', British: 'Help Centre' },
  'Issue successfully reported!': {},
} satisfies TextGroup;
