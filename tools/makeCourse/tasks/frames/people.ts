import {
  anywhere,
  beforeNoun,
  beforeNounOfStatement,
  beginsStatement,
  type Frame,
  followedBy,
  inContext,
  ofSomebody,
  ofSomebodyOrKnown,
  withoutWords,
} from './contexts';

/** Who, and whose. */
export const people: Frame[] = [
  ...inContext(beginsStatement, [
    'IX-1 IX-2 WE: I you we',
    "IX-1 IX-2 WE IX-3: I'll you'll we'll she'll",
    "IX-1 IX-2 WE: I've you've we've",
  ]),
  ...inContext(
    {
      ...beginsStatement,
      after:
        /^ (not )?(\w+ing|from|at|here|outside|late|tired|hungry|sick|busy|happy|sad|thirsty|married|Deaf|hearing|cold|nervous)\b(?!.*\b(my|I|I'm|me|has|we)\b)[^?.!]*([.!]|$)/i,
    },
    ["IX-1 IX-2 WE IX-3: I'm you're we're she's | I'm you're we're he's"],
  ),
  ...inContext({ after: /^(?! an? | \w+ you\b)/i }, [
    'IX-2 IX-3: do_you does_she | do_you does_he | are_you is_she | are_you is_he',
    'IX-2 IX-3: did_you did_she | did_you did_he | have_you has_she | have_you has_he',
    // Nobody asks "Do we want coffee?"
    '(WE) IX-2 IX-3: do_we do_you does_she | are_we are_you is_he | did_we did_you did_he',
  ]),
  ...inContext(anywhere, [
    'GRANDMOTHER MOTHER: Grandma Mom',
    'GRANDFATHER FATHER: Grandpa Dad',
    'CHILDREN PARENTS: children parents',
    'DOCTOR NURSE INTERPRETER: doctor nurse interpreter',
    'WAITER CLIENT: waiter customer',
    'M-I-A E-M-M-A N-I-N-A R-O-S-A: Mia Emma Nina Rosa',
    'T-O-M S-A-M L-E-O D-A-N: Tom Sam Leo Dan',
    'A-M-Y K-I-M L-I-Z: Amy Kim Liz',
    'B-E-N G-U-S P-A-U-L J-A-C-K: Ben Gus Paul Jack',
  ]),
  ...inContext({ after: /^(?!.*\b(he|his|him|she|her)\b)/i }, ['KING QUEEN: king queen']),
  ...inContext(beforeNounOfStatement, ['POSS-1 POSS-2: my your']),
  ...inContext(
    followedBy(
      'house|car|dog|cat|cats|dogs|neighbors?|street|teacher|boss|school|team|table|door|kitchen|city|children|parents|money',
    ),
    ['POSS-1 OUR: my our'],
  ),
  ...inContext(beforeNoun, [
    'POSS-1 POSS-3: my her | my his',
    'POSS-2 POSS-3: your her | your his',
    'OUR POSS-2 POSS-3: our your her',
  ]),
  ...inContext(ofSomebody, [
    'MOTHER SISTER GRANDMOTHER AUNT: mother sister grandmother aunt',
    'FATHER BROTHER GRANDFATHER UNCLE: father brother grandfather uncle',
    'DAUGHTER SISTER AUNT: daughter sister aunt | daughters sisters aunts',
    'SON BROTHER UNCLE: son brother uncle | sons brothers uncles',
    'WIFE SISTER DAUGHTER: wife sister daughter',
    'HUSBAND BROTHER SON: husband brother son',
    'GIRLFRIEND SISTER MOTHER: girlfriend sister mother',
    'BOYFRIEND BROTHER FATHER: boyfriend brother father',
    'FRIEND NEIGHBOR TEACHER: friend neighbor teacher | friends neighbors teachers',
    'STUDENT CHILDREN TEACHER: students children teachers',
  ]),
  ...inContext(withoutWords('baby|son|class|is your|is her|is his'), [
    'MAN BOY: man boy',
    'WOMAN GIRL: woman girl',
  ]),
  ...inContext({ before: /(?<!\b(on|in|at) )\b(my|your|her|his|our|the) $/i }, [
    'FAMILY CLASS TEAM: family class team',
  ]),
  ...inContext(ofSomebodyOrKnown, ['BOSS TEACHER NEIGHBOR DOCTOR: boss teacher neighbor doctor']),
  ...inContext({ before: /\b(have|has|two|three|four|five|six|seven|eight|nine|ten) (an? )?$/i }, [
    'SISTER BROTHER SON DAUGHTER: sister brother son daughter | sisters brothers sons daughters',
  ]),
  ...inContext(followedBy('is sleeping|was sleeping|sleeps|slept|is hungry|is tired'), [
    'BABY DOG CAT: baby dog cat',
  ]),
];
