import { anywhere, type Frame, inContext } from './contexts';
import { people } from './people';
import { qualities } from './qualities';
import { things } from './things';
import { timesAndPlaces } from './timesAndPlaces';
import { verbs } from './verbs';

const questionsAndNames = [
  ...inContext({ after: /^ (do|did|can|should) (i|we|you) (?!(live|want|come from)\b)[a-z]/i }, [
    'WHERE WHEN WHY: where when why',
  ]),
  ...inContext(
    {
      before: /^$/,
      after:
        /^ (is|are) (my|your|the|his|her|our|you|we|she|he|they)\b(?! going home)[^?]* ?\w+ing\b[^?]*\?$/i,
    },
    ['WHY WHEN WHERE: why when where'],
  ),
  ...inContext(anywhere, [
    'ENGLISH SPANISH A-S-L: English Spanish ASL',
    'MATH HISTORY: math history',
    'BASKETBALL FOOTBALL: basketball football',
    'CHRISTMAS HANUKKAH THANKSGIVING: Christmas Hanukkah Thanksgiving',
  ]),
];

/** For wrong translations: all signs that can take one another's place in an English sentence, and where. */
export const frames: Frame[] = [
  ...people,
  ...things,
  ...timesAndPlaces,
  ...qualities,
  ...verbs,
  ...questionsAndNames,
];
