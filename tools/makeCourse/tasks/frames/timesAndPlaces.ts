import {
  after,
  anywhere,
  type Frame,
  inContext,
  notAfter,
  notFollowedBy,
  ofPeople,
  persons,
} from './contexts';

const numbers = [
  ...inContext(notFollowedBy('of|dollars'), ['2 3 4 5: two three four five']),
  ...inContext(anywhere, [
    '6 7 8 9 10: six seven eight nine ten',
    '11 12 13 14 15 16: eleven twelve thirteen fourteen fifteen sixteen',
    '17 18 19 20: seventeen eighteen nineteen twenty',
    '25 30 40 50 75 99 100: 25 30 40 50 75 99 100',
    '30 40 50: thirty forty fifty',
  ]),
];

const where = [
  ...inContext(anywhere, [
    'KITCHEN BATHROOM (ROOM): kitchen bathroom room',
    'HOME OUTSIDE: go_home go_outside | going_home going_outside | stay_home stay_outside',
    'INSIDE OUTSIDE: inside outside',
    'HOTEL RESTAURANT HOSPITAL: hotel restaurant hospital',
    'CITY FOREST MOUNTAIN: in_the_city in_the_forest in_the_mountains',
    'CANADA MEXICO FRANCE CHINA: Canada Mexico France China',
    'AFRICA ASIA EUROPE: Africa Asia Europe',
    'LEFT RIGHT STRAIGHT: turn_left turn_right go_straight',
    'TRAIN AIRPLANE: train plane',
    'MOTORCYCLE BICYCLE CAR: motorcycle bicycle car',
  ]),
  // Not in "Do you have to work?"
  ...inContext(notAfter('have|has|want|need|like'), ['SCHOOL WORK: to_school to_work']),
  ...inContext(notAfter('police'), ['CAR TRUCK BICYCLE: car truck bicycle | cars trucks bicycles']),
  ...inContext(ofPeople, ['HOME WORK SCHOOL: at_home at_work at_school']),
  ...inContext({ before: /\b(to|in|from|at|near|behind) (the|an?) $/i }, [
    'CHURCH MUSEUM LIBRARY: church museum library',
    'STORE LIBRARY MUSEUM RESTAURANT: store library museum restaurant',
  ]),
  ...inContext({ before: /\bin the $/i }, ['KITCHEN BATHROOM CAR: kitchen bathroom car']),
  ...inContext(
    {
      before: /(?<!\b(at|near|behind|stop|wash|washed) )\b(my|your|her|his|our|the|new|old) $/i,
      ...notFollowedBy('has'),
    },
    ['HOUSE ROOM CAR: house room car | houses rooms cars'],
  ),
  ...inContext(after('the|your|my|turns?|go|to the'), ['LEFT RIGHT: left right']),
  ...inContext({ after: /^ (the|my|your|our|an?) (chair|table|bed|box|car|house|door)\b/i }, [
    'ON NEXT-TO BEHIND: on next_to behind',
    'NEAR BEHIND NEXT-TO: near behind next_to',
  ]),
];

const when = [
  ...inContext(anywhere, [
    'MONDAY TUESDAY FRIDAY SATURDAY: Monday Tuesday Friday Saturday',
    'THURSDAY WEDNESDAY SUNDAY: Thursday Wednesday Sunday',
    'SUNDAY SATURDAY MONDAY: Sunday Saturday Monday | Sundays Saturdays Mondays',
    'MORNING AFTERNOON: morning afternoon',
    'MORNING NIGHT: in_the_morning at_night | every_morning every_night | this_morning tonight',
    'EVERY-DAY EVERY-YEAR: every_day every_year',
    'ALL-DAY ALL-NIGHT: all_day all_night',
    'LAST-WEEK LAST-YEAR YESTERDAY: last_week last_year yesterday',
  ]),
  ...inContext(notFollowedBy('old'), [
    'HOUR DAY MINUTE: hours days minutes',
    'WEEK MONTH YEAR: week month year | weeks months years',
    'HOUR WEEK: an_hour a_week',
  ]),
  ...inContext(after('in|this|the|last|next|every|until|all|since|for'), [
    'WINTER SPRING SUMMER FALL: winter spring summer fall',
  ]),
  ...inContext({ before: new RegExp(`\\b(${persons}|is|are|am|i'm|you're|he's|she's|we're) $`, 'i') }, [
    'NEVER ALWAYS OFTEN: never always often',
  ]),
  ...inContext(
    {
      before:
        /(\b(can|should|will|do you want to|have to|need to)\b|'ll\b|(\bare you|'m|'re|'s|\bis (your|my|the) \w+) (not )?\w+ing\b).*$/i,
      after: /^([.?!]|$)/,
    },
    ['TODAY TOMORROW: today tomorrow'],
  ),
  // What is tomorrow is later, too.
  ...inContext({ after: /^([.?!]|$)/ }, [
    '(SOON) TOMORROW: soon tomorrow',
    '(LATER) TOMORROW: later tomorrow',
  ]),
  ...inContext(after('the|my|your|our|her|his'), ['FIRST LAST NEXT: first last next']),
];

/** How many, where, when. */
export const timesAndPlaces: Frame[] = [...numbers, ...where, ...when];
