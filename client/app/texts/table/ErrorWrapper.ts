import type { TextGroup } from './entries';

export const ErrorWrapper = {
  'Oops! Something went wrong.': {},
  'We have been notified, and will try to fix this bug.': {},
  'More info': {},
  'Go home': {},
  "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.":
    {},
  'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).':
    {
      English:
        'We have been notified of this problem, but you can also send us feedback if you want (by choosing "Help Center" on the Profile page).',
      British:
        'We have been notified of this problem, but you can also send us feedback if you want (by choosing "Help Centre" on the Profile page).',
    },
  'Error message:': {},
  'Page:': {},
} satisfies TextGroup;
