import type { TextInputProps } from 'react-native';
import type { TextId } from '@/texts/table';
import type { InputFieldId } from './InputFieldObj';

type Settings = Pick<
  TextInputProps,
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'textContentType'
  | 'autoCorrect'
  | 'spellCheck'
  | 'maxLength'
>;

/** Default settings: no autocorrection, no autofill. */
const plain: Settings = {
  keyboardType: 'default',
  autoCapitalize: 'none',
  autoComplete: 'off',
  textContentType: 'none',
  autoCorrect: false,
  spellCheck: false,
};

/** Settings and placeholder of the platform's text input, by field id. */
export const textInputSettings: Record<InputFieldId, { settings: Settings; placeholder: TextId }> = {
  email: {
    settings: {
      ...plain,
      keyboardType: 'email-address',
      autoComplete: 'email',
      textContentType: 'emailAddress',
    },
    placeholder: 'What is your e-mail address?',
  },
  name: {
    settings: {
      keyboardType: 'name-phone-pad',
      autoCapitalize: 'words',
      autoComplete: 'name',
      textContentType: 'name',
      autoCorrect: true,
      spellCheck: true,
    },
    placeholder: 'What is your first name?',
  },
  'auth-code': {
    settings: {
      ...plain,
      keyboardType: 'number-pad',
      autoComplete: 'one-time-code',
      textContentType: 'oneTimeCode',
      maxLength: 4,
    },
    placeholder: 'Please enter your 4 digit code',
  },
  search: { settings: plain, placeholder: 'Search for signs or collections' },
  'add-lu-search': { settings: plain, placeholder: 'Search for signs to add' },
  'dev-search': { settings: plain, placeholder: 'Search for stuff' },
  'collection-title': { settings: { ...plain, autoCapitalize: 'sentences' }, placeholder: 'Enter a title' },
};
