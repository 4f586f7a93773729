import type { TextGroup } from './entries';

export const InputField = {
  'E-mail': {},
  Name: {},
  'Code [AuthCodePage]': { English: 'Code' },
  'Collection title': {},
  'What is your e-mail address?': {},
  'Please enter your 4 digit code': { English: 'Please enter your 4-digit code' },
  'Search for signs or collections': {},
  'Search for signs to add': {},
  'Search for stuff': {},
  'Enter a title': {},
  'You need to add your e-mail address': {},
  'The e-mail address is not valid': {},
  'Fill in your first name, not your email': {},
  'The correct code contains numbers only': {},
  'The correct code is only 4 digits long': {},
} satisfies TextGroup;
