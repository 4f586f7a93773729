import { splitIntoLineArr } from '@/layout/text/splitIntoLineArr';
import type { TextGroup } from './entries';

/** The sign's text goes on in the line of the question. A sentence gives up its own full stop or question mark. */
function ask(lead: string) {
  return (luText: string) =>
    splitIntoLineArr({
      str1: lead,
      str2: luText.replace(/[.?!]$/, ''),
      fontFamily2: 'SemiBold',
      color2: 'black',
      addQuestionMark: true,
    });
}

export const YES_OR_NO_TO_TRANSLATION = {
  'Is she signing [luText]?': {
    English: ask('Is she signing '),
    American: ask('Is this '),
    English_Paki: ask('Is this '),
    Australian: ask('Does this mean '),
  },
  'Is he signing [luText]?': {
    English: ask('Is he signing '),
    American: ask('Is this '),
    English_Paki: ask('Is this '),
    Australian: ask('Does this mean '),
  },
} satisfies TextGroup;
