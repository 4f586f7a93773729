import type { TextGroup } from './entries';

export const Overlays = {
  Yes: {},
  No: {},
  OK: {},
  'OK [submit]': { English: 'OK' },
  Cancel: {},
  Back: {},
  Close: {},
  Create: {},
  'Create collection': {},
  'Enter new title': {},
  'Close [close popup]': { English: 'Close' },
  'Something went wrong': {},
  'Not available': {},
  "It's time for you to try now!": {},
  'Complete a quick lesson before we continue your introduction': {},
  'Not now': {},
} satisfies TextGroup;
