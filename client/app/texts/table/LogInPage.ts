import { getUrlPrivacyPolicy, getUrlTermsOfService } from '@/state/logging/serverRoot';
import { addUrl } from '@/texts/textSections';
import type { TextGroup } from './entries';

export const LogInPage = {
  'Maybe you meant *[email]*?': { English: (email: string) => `Maybe you meant *${email}*?` },
  'You already have an account': {},
  'Invalid code': {},
  'I accept Terms Of Service and Privacy Policy': {
    English: () => [
      'I accept the ',
      addUrl('Terms of Service', getUrlTermsOfService(), 'underline', '#011E2B'),
      ' and ',
      addUrl('Privacy Policy', getUrlPrivacyPolicy(), 'underline', '#011E2B'),
    ],
  },
} satisfies TextGroup;
