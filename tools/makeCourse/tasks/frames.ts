import type { GlossToken } from '@/state/content/data/contentRecords';

/** Signs whose English words fit into one another's place: the sentence stays good English and could still be said. */
export interface Frame extends Context {
  signs: GlossToken[];
  /** Their words in the same order, once for each form. */
  forms: string[][];
}

/** What has to stand before and behind the word in its sentence. */
interface Context {
  before?: RegExp;
  after?: RegExp;
}

const end = '([.,?!]|$)';
const people =
  'i|you|we|they|she|he|who|mother|father|sister|brother|son|daughter|uncle|aunt|husband|wife|grandmother|grandfather|friends?|children|boss|teacher|doctor|neighbors?|boyfriend|girlfriend|parents';
const determiners = 'an?|the|my|your|her|his|our|their|this|that|these|some|two|three|four|five';

const anywhere: Context = {};
/** Whose it is has been said. */
const ofSomebody: Context = { before: /\b(my|your|her|his|our|'s) $/i };
const ofSomebodyOrKnown: Context = { before: /\b(my|your|her|his|our|the|new|old) $/i };
/** The word begins a statement, not a question: nobody asks what the own name is. */
const beginsStatement: Context = {
  before:
    /^(?!.*\b(i|i'm|i'll|me|we|we're|us)\b)(|.*((?<!sorry)[.,?!:]| (if|when|that|but|and|because|until|while)) |(but|and|if|when|because|while) )$/i,
  after:
    /^ (?!(and|or|am|was|were|are|aren't|weren't|both|all)\b)[a-z0-9](?!.*\b(i|i'm|i'll|me|we|we're|us)\b)[^?.!]*([.!]|$)/i,
};
const beforeNoun: Context = {
  after:
    /^ (?!(hair|eyes|hands?|face|knees?|toes?|hips?|ribs?|heart|teeth|body|feet|age|own|to|the|an?|my|your|our|that|and|but|or|in|at|on|from|with|again|if|why|how|what|when|where|who|every|all|not|today|tomorrow|now|yesterday|about|before|is|one|two|three|some|no|because|until|for|every\w+|his|her|so|too|this|more|home|here|there|over|out|up|down|while|by)\b)[a-z]/i,
};
const beforeNounOfStatement: Context = {
  after: new RegExp(`${beforeNoun.after!.source}[^?.!]*([.!]|$)`, 'i'),
};
const beforeThing: Context = { after: new RegExp(`^ (${determiners})\\b`, 'i') };
/** Nothing that belongs to the word follows. */
const atRest =
  /^([.,?!]|$| (and|but|or|because|when|while|until|since|if|today|tomorrow|yesterday|now|again|too|here|there|at|in|on|outside|inside|alone|together|with my|every|all (day|night)|this|last|next)\b)/i;
/** "Has drunk" is another form than "drank". */
const notAfterHave = /(?<!\b(have|has|had|haven't|hasn't|already) )$/i;
const afterHave = /\b(have|has|had|'ve|haven't|hasn't|already|ever|somebody has) $/i;
const withoutThing: Context = {
  before:
    /^(?!.*\b(what|something|nothing|trash|phone|dogs?|cats?|baby|horse|bird|fish|rabbit|turtle|mouse)\b).+(?<!\b(have|has|had|haven't|hasn't|already|an?|the|my|your|her|his|our|some|more|any|of|no|good|best|great|same|please|for|at|about) )$/i,
  after: atRest,
};
const saysHowItIs: Context = {
  before:
    /\b(am|is|are|was|were|be|feel|feels|look|looks|not|so|very|too|still|always|never|i'm|you're|we're|they're|he's|she's|it's|are you|is she|is he) $/i,
  after: atRest,
};
/** No animal drinks coffee. */
const ofPeople: Context = { before: /^(?!.*\b(dog|cat|baby|bird|horse|fish|mouse|children|kids?)\b)/i };

/** "DOG CAT: dog cat | dogs cats". A "_" is a space within a word. */
function inContext(context: Context, rows: string[]): Frame[] {
  return rows.map((row) => {
    const [signs, forms] = row.split(': ') as [string, string];
    const readWords = (form: string) => form.split(' ').map((word) => word.replaceAll('_', ' '));
    return { ...context, signs: signs.split(' '), forms: forms.split(' | ').map(readWords) };
  });
}

const who = [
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
  ...inContext({ after: /^(?! an? )/i }, [
    'IX-2 IX-3: do_you does_she | do_you does_he | are_you is_she | are_you is_he',
    'IX-2 IX-3: did_you did_she | did_you did_he | have_you has_she | have_you has_he',
    'WE IX-2 IX-3: do_we do_you does_she | are_we are_you is_he | did_we did_you did_he',
  ]),
  ...inContext(anywhere, [
    'GRANDMOTHER MOTHER: Grandma Mom',
    'GRANDFATHER FATHER: Grandpa Dad',
    'CHILDREN PARENTS: children parents',
    'DOCTOR NURSE INTERPRETER: doctor nurse interpreter',
    'WAITER CLIENT: waiter customer',
    'KING QUEEN: king queen',
    'M-I-A E-M-M-A N-I-N-A R-O-S-A: Mia Emma Nina Rosa',
    'T-O-M S-A-M L-E-O D-A-N: Tom Sam Leo Dan',
    'A-M-Y K-I-M L-I-Z: Amy Kim Liz',
    'B-E-N G-U-S P-A-U-L J-A-C-K: Ben Gus Paul Jack',
  ]),
  ...inContext(beforeNounOfStatement, ['POSS-1 POSS-2: my your']),
  ...inContext(
    {
      after:
        /^ (house|car|dog|cat|cats|dogs|neighbors?|street|teacher|boss|school|team|table|door|kitchen|city|children|parents|money)\b/i,
    },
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
  ...inContext({ before: /^(?!.*\b(baby|son|class|is your|is her|is his)\b)/i }, [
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
  ...inContext({ after: /^ (is sleeping|was sleeping|sleeps|slept|is hungry|is tired)\b/i }, [
    'BABY DOG CAT: baby dog cat',
  ]),
];

const numbers = [
  ...inContext({ after: /^(?! (of|dollars)\b)/i }, ['2 3 4 5: two three four five']),
  ...inContext(anywhere, [
    '6 7 8 9 10: six seven eight nine ten',
    '11 12 13 14 15 16: eleven twelve thirteen fourteen fifteen sixteen',
    '17 18 19 20: seventeen eighteen nineteen twenty',
    '25 30 40 50 75 99 100: 25 30 40 50 75 99 100',
    '30 40 50: thirty forty fifty',
  ]),
];

const animals = [
  ...inContext({ after: /^(?! (with|on the phone)\b)/i }, ['DOG CAT: dog cat | dogs cats']),
  ...inContext({ before: /\b(a|the|your|my|her|his|our|big|old) $/i, after: new RegExp(`^${end}`) }, [
    'DOG CAT HORSE: dog cat horse | dogs cats horses',
    'BIRD FISH CAT: bird fish cat | birds fish cats',
  ]),
  ...inContext(anywhere, [
    'RABBIT TURTLE MOUSE: rabbit turtle mouse | rabbits turtles mice',
    'BEAR WOLF LION TIGER: bear wolf lion tiger | bears wolves lions tigers',
    'ELEPHANT GIRAFFE ZEBRA: elephant giraffe zebra | elephants giraffes zebras',
    'BEE SPIDER BUTTERFLY: bee spider butterfly | bees spiders butterflies',
    'SNAKE FROG SPIDER: snake frog spider',
  ]),
];

const food = [
  ...inContext(ofPeople, ['COFFEE TEA BEER: a_coffee a_tea a_beer', 'WINE BEER SODA: wine beer soda']),
  ...inContext({ before: /^(?!.*\b(dog|cat|baby|bird|horse|fish|mouse|children|kids?)\b).*(?<!\ban? )$/i }, [
    'COFFEE TEA MILK WATER: coffee tea milk water',
  ]),
  ...inContext({ before: /^(?!.*\b(with|hot|bak\w+) )/i }, [
    'WATER MILK: water milk',
    'BREAD CHEESE MEAT: bread cheese meat',
    'CHOCOLATE CHEESE BREAD: chocolate cheese bread',
    'CHOCOLATE HONEY ICE-CREAM: chocolate honey ice_cream',
  ]),
  ...inContext(anywhere, [
    'SOUP SALAD PIZZA: soup salad pizza',
    'SALT BUTTER CHEESE: salt butter cheese',
    'EGG COOKIE APPLE: egg cookie apple | eggs cookies apples',
    'APPLE BANANA STRAWBERRY: apple banana strawberry | apples bananas strawberries',
    'ONION TOMATO POTATO CARROT: onion tomato potato carrot | onions tomatoes potatoes carrots',
    'LEMON APPLE CHERRY GRAPES: lemons apples cherries grapes',
    'HAMBURGER HOT-DOG SANDWICH: hamburger hot_dog sandwich | hamburgers hot_dogs sandwiches',
    'DONUT COOKIE SANDWICH: donut cookie sandwich | donuts cookies sandwiches',
    'FRENCH-FRIES ONION TOMATO: fries onions tomatoes',
    'BREAKFAST LUNCH DINNER: breakfast lunch dinner',
    'FRUIT VEGETABLE: fruit vegetables',
    'PIE PIZZA SOUP: pie pizza soup',
  ]),
];

const things = [
  ...inContext(anywhere, [
    'SHIRT COAT HAT DRESS: shirt coat hat dress | shirts coats hats dresses',
    'SHOES SOCKS PANTS: shoes socks pants',
    'GLASSES SHOES SOCKS: glasses shoes socks',
    'NECKLACE RING WRISTWATCH: necklace ring watch',
    'UMBRELLA COAT HAT: umbrella coat hat | umbrellas coats hats',
    'LAPTOP PHONE CAMERA: laptop phone camera | laptops phones cameras',
    'TABLET LAPTOP PHONE: tablet laptop phone',
    'FLASHLIGHT CAMERA PHONE: flashlight camera phone',
    'DOOR WINDOW: door window | doors windows',
    'BLANKET PILLOW: blanket pillow | blankets pillows',
    'PICTURE BOOK: picture book | pictures books',
    'GIFT BOOK PICTURE: gift book picture | gifts books pictures',
    'SCISSORS GLUE PAPER: scissors glue paper',
    'CANDLE LIGHT: candles lights',
    'TOY BOOK BALL: toy book ball | toys books balls',
    'TEXT EMAIL: text email | texts emails',
    'GHOST WITCH MONSTER VAMPIRE: ghost witch monster vampire',
    'PARTY WEDDING MEETING: party wedding meeting | parties weddings meetings',
    'PLAN IDEA: plan idea | plans ideas',
  ]),
  ...inContext({ before: /(?<!\bin (the|my|your|her|his|our|an?) (\w+ )?)$/i }, [
    'BAG BOOK UMBRELLA: bag book umbrella | bags books umbrellas',
  ]),
  ...inContext({ before: /\bin (the|my|your|her|his|our) $/i }, ['BAG BOX CAR: bag box car']),
  ...inContext({ before: /(?<!\b(in|to|at|from) ((my|your|her|his|our|the) )?)$/i }, [
    'TABLE CHAIR BED: table chair bed | tables chairs beds',
    'BOX BAG: box bag | boxes bags',
  ]),
  ...inContext(
    {
      before:
        /\b(where is|where's|forgot|forget|find|found|have|has|need|needs) (my|your|her|his|our|the) $/i,
    },
    ['KEY PHONE MONEY: key phone money'],
  ),
  ...inContext({ after: /^(?! (number|to)\b)/i }, ['KEY BAG PHONE: key bag phone | keys bags phones']),
  ...inContext(ofSomebodyOrKnown, ['HOMEWORK TEST: homework test', 'BIRTHDAY WEDDING: birthday wedding']),
  ...inContext(
    {
      before: /^(?!.*\b(read|watch|tell|told)).*(?<!\bto (an?|the) (\w+ )?)$/i,
      after: /^(?! (start|end|begin|close)s?(ed)?\b)/i,
    },
    ['MOVIE BOOK STORY: movie book story | movies books stories', 'MOVIE GAME: movie game | movies games'],
  ),
  ...inContext({ before: /\b(the|a|this|long) $/i }, ['MEETING LECTURE MOVIE: meeting lecture movie']),
  ...inContext({ before: /\b(an?|the|my|your|one|two|three|\d+|many|both|good|hard|no) $/i }, [
    'QUESTION ANSWER: question answer | questions answers',
  ]),
  ...inContext({ before: /(?<!\bin (an?|the) )$/i }, ['TREE FLOWER: tree flower | trees flowers']),
  ...inContext({ after: /^[^?]*$/ }, ['EVERYTHING SOMETHING NONE: everything something nothing']),
  ...inContext({ after: /^(?! of\b)/i }, [
    'CUP PLATE FORK KNIFE: cup plate fork knife | cups plates forks knives',
  ]),
  ...inContext({ before: /\b(my|your|his|her|our) $/i, after: new RegExp(`^${end}`) }, [
    'HANDS FACE: hands face',
  ]),
  ...inContext({ before: /\b(brown|black|green|blue|beautiful|pretty) $/i }, ['EYES HAIR: eyes hair']),
];

const where = [
  ...inContext(anywhere, [
    'KITCHEN BATHROOM ROOM: kitchen bathroom room',
    'HOME OUTSIDE: go_home go_outside | going_home going_outside | stay_home stay_outside',
    'INSIDE OUTSIDE: inside outside',
    'SCHOOL WORK: to_school to_work',
    'HOTEL RESTAURANT HOSPITAL: hotel restaurant hospital',
    'CITY FOREST MOUNTAIN: in_the_city in_the_forest in_the_mountains',
    'CANADA MEXICO FRANCE CHINA: Canada Mexico France China',
    'AFRICA ASIA EUROPE: Africa Asia Europe',
    'LEFT RIGHT STRAIGHT: turn_left turn_right go_straight',
    'TRAIN AIRPLANE: train plane',
    'MOTORCYCLE BICYCLE CAR: motorcycle bicycle car',
  ]),
  ...inContext({ before: /(?<!\bpolice )$/i }, [
    'CAR TRUCK BICYCLE: car truck bicycle | cars trucks bicycles',
  ]),
  ...inContext(ofPeople, ['HOME WORK SCHOOL: at_home at_work at_school']),
  ...inContext({ before: /\b(to|in|from|at|near|behind) (the|an?) $/i }, [
    'CHURCH MUSEUM LIBRARY: church museum library',
    'STORE LIBRARY MUSEUM RESTAURANT: store library museum restaurant',
  ]),
  ...inContext({ before: /\bin the $/i }, ['KITCHEN BATHROOM CAR: kitchen bathroom car']),
  ...inContext(
    { before: /(?<!\b(at|near|behind|stop|wash|washed) )\b(my|your|her|his|our|the|new|old) $/i },
    ['HOUSE ROOM CAR: house room car | houses rooms cars'],
  ),
  ...inContext({ before: /\b(the|your|my|turns?|go|to the) $/i }, ['LEFT RIGHT: left right']),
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
  ...inContext({ after: /^(?! old\b)/i }, [
    'HOUR DAY MINUTE: hours days minutes',
    'WEEK MONTH YEAR: week month year | weeks months years',
    'HOUR WEEK: an_hour a_week',
  ]),
  ...inContext({ before: /\b(in|this|the|last|next|every|until|all|since|for) $/i }, [
    'WINTER SPRING SUMMER FALL: winter spring summer fall',
  ]),
  ...inContext({ before: new RegExp(`\\b(${people}|is|are|am|i'm|you're|he's|she's|we're) $`, 'i') }, [
    'ALWAYS NEVER OFTEN: always never often',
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
  ...inContext({ after: /^([.?!]|$)/ }, ['SOON TOMORROW: soon tomorrow', 'LATER TOMORROW: later tomorrow']),
  ...inContext({ before: /\b(the|my|your|our|her|his) $/i }, ['FIRST LAST NEXT: first last next']),
];

const how = [
  ...inContext(anywhere, [
    'BIG SMALL: big small | bigger smaller',
    'CHEAP EXPENSIVE: cheap expensive',
    'TALL SHORT-HEIGHT: tall short | taller shorter',
    'OLD YOUNG: older younger | too_old too_young',
    'POSSIBLE IMPOSSIBLE: possible impossible',
  ]),
  ...inContext(
    {
      before: new RegExp(
        `(\\b(${people}|dog|cat) (is|are|was)|i'm|you're|he's|she's|we're)( still| so| very| too)? $`,
        'i',
      ),
    },
    ['OLD YOUNG: old young'],
  ),
  ...inContext(
    {
      after:
        /^ (house|cars?|phone|bed|bags?|shirts?|shoes?|books?|umbrella|hat|coat|table|chairs?|pictures?|game|kitchen|truck|bicycle|boat|key)\b/i,
    },
    ['NEW OLD: new old'],
  ),
  ...inContext({ after: /^ (house|car|chair|table|bed|bag|room|hat|coat|kitchen|box|store|hotel)\b/i }, [
    'NEW BIG SMALL: new big small',
  ]),
  ...inContext({ before: /(?<!\bthe )$/i }, ['DARK BRIGHT: dark bright']),
  ...inContext({ after: /^(?! wine\b)/i }, [
    'PURPLE PINK: purple pink',
    'RED BLUE GREEN YELLOW: red blue green yellow',
    'BLACK WHITE BROWN: black white brown',
  ]),
  ...inContext({ after: /^(?! (dogs?|chocolate)\b)/i }, ['WARM COLD HOT: warm cold hot']),
  ...inContext({ after: /^(?! (asleep|of|on)\b)/i }, ['FAST SLOW: faster slower', 'EASY HARD: easy hard']),
  ...inContext({ before: /\b(is|are|was|were|so|too|very|not|i'm|you're|she's|he's|the) $/i }, [
    'FAST SLOW: fast slow',
  ]),
  ...inContext(
    {
      before:
        /\b(drives?|driving|walks?|walking|eats?|eating|runs?|works?|signs?|signing|here|cooks?) (so |too |very )?$/i,
    },
    ['FAST SLOW: fast slowly'],
  ),
  ...inContext({ before: /\b(an?|the|my|your|is|are|was|were|still|not|so|be|very|too) $/i }, [
    'CLEAN DIRTY: clean dirty',
    'FUNNY STRANGE GREAT: funny strange great',
    'RICH POOR FAMOUS: rich poor famous',
  ]),
  ...inContext({ after: /^(?!!| (at|morning|night|dog|luck|idea|with|for|job)\b)/i }, ['GOOD BAD: good bad']),
  ...inContext({ before: /\b(is|are|was|were|i'm|you're|he's|she's|be|always|that's) $/i }, [
    'CORRECT WRONG: right wrong',
  ]),
  ...inContext({ after: /^(?! (aids?|dogs?|school|culture|community|people|world)\b)/i }, [
    'DEAF HEARING: Deaf hearing',
  ]),
  ...inContext({ before: /(?<!you're |i'm |she's |he's )$/i }, [
    'DELICIOUS SPICY SWEET SOUR: delicious spicy sweet sour',
  ]),
  ...inContext(
    {
      before: /\b(dog|cat|you|children|parents|baby|she|he) (is|are|was|were) (so |too |very )?$/i,
      after: atRest,
    },
    ['QUIET FAST SLOW: quiet fast slow'],
  ),
  ...inContext(saysHowItIs, [
    'HAPPY SAD MAD: happy sad mad',
    'HUNGRY THIRSTY TIRED: hungry thirsty tired',
    'TIRED BUSY SICK: tired busy sick',
    'SICK TIRED HUNGRY: sick tired hungry',
    'NERVOUS EXCITED BORED: nervous excited bored',
    'WORRIED SCARED NERVOUS SAD: worried scared nervous sad',
    'PROUD HAPPY NERVOUS: proud happy nervous',
  ]),
  ...inContext(
    { after: /^ (coffee|tea|water|money|time|milk|work|chocolate|salt|cheese|bread|homework)\b/i },
    ['MORE LESS: more less'],
  ),
  ...inContext({ before: /\b(we|we're|they|they're)\b[^.?!]*$/i }, ['ALONE TOGETHER: alone together']),
  ...inContext({ before: /^(?!.*\b(sun|umbrella)\b)/i }, [
    'RAIN SNOW: rain snow | raining snowing | rains snows | rained snowed',
  ]),
];

const whatOneDoes = [
  ...inContext(withoutThing, [
    'SLEEP WORK EAT: sleep work eat | sleeps works eats | sleeping working eating | slept worked ate',
    'SLEEP EAT COOK: slept ate cooked',
    'WORK SLEEP STUDY: work sleep study | works sleeps studies | working sleeping studying | worked slept studied',
    'COOK EAT DANCE: cook eat dance | cooks eats dances | cooking eating dancing',
    'DANCE SWIM RUN: dance swim run | dances swims runs | dancing swimming running | danced swam ran',
    'CRY LAUGH SMILE: cry laugh smile | cries laughs smiles | crying laughing smiling | cried laughed smiled',
    'SIT SLEEP EAT: sit sleep eat | sits sleeps eats | sitting sleeping eating | sat slept ate',
    'READ WRITE PAINT: read write paint | reads writes paints | reading writing painting',
    'PLAY SLEEP EAT: play sleep eat | plays sleeps eats | playing sleeping eating | played slept ate',
    'SNEEZE COUGH YAWN: sneeze cough yawn | sneezes coughs yawns | sneezing coughing yawning | sneezed coughed yawned',
    'SIGN READ WRITE: sign read write | signs reads writes | signing reading writing',
    'WAIT WORK EAT: wait work eat | waits works eats | waiting working eating | waited worked ate',
    'REST WORK EAT: rest work eat | resting working eating',
    'CHAT ARGUE EAT: chat argue eat | chatting arguing eating | chatted argued ate',
    'TRAVEL WORK STUDY: travel work study | traveling working studying | traveled worked studied',
    'START FINISH: start finish',
    'START END: starts ends | started ended',
  ]),
  ...inContext({ before: afterHave, after: atRest }, ['SLEEP WORK EAT: slept worked eaten']),
  ...inContext({ after: atRest }, ['EAT DRINK: eat drink', 'SLEEP EAT PLAY: sleeping eating playing']),
  ...inContext({ after: /^ (here|outside|inside|at home|in the|with (me|us|you|her|him|my|your))\b/i }, [
    'STAY WAIT SLEEP: stay wait sleep | stays waits sleeps | staying waiting sleeping | stayed waited slept',
  ]),
  ...inContext({ after: /^ (to|home|slowly|fast|alone)\b/i }, [
    'DRIVE WALK: drive walk | drives walks | driving walking',
  ]),
  ...inContext({ after: new RegExp(`^ (${determiners}) (?!hair|hands?|face|dog|car|cat)`, 'i') }, [
    'WASH FIND BUY: wash find buy | washed found bought | washes finds buys',
  ]),
  ...inContext({ after: new RegExp(`^ (${determiners})\\b(?!.*\\b(to|on)\\b)`, 'i') }, [
    'BRING BUY FIND: bring buy find | brings buys finds | brought bought found',
  ]),
  ...inContext({ after: /^ (an?|some|two|three|four|five|six|nine|ten)\b/i }, [
    'BUY SELL FIND: buy sell find | buys sells finds | buying selling finding | bought sold found',
  ]),
  ...inContext(
    {
      after:
        /^ (an?|my|your|her|his|our|the) (key|keys|phone|umbrella|glasses|hat|shoes?|book|bag|coat|tickets?)\b/i,
    },
    [
      'LOOK-FOR BRING BUY: looking_for bringing buying',
      'FIND FORGET BRING: found forgot brought',
      'BUY SELL: buy sell | buys sells | buying selling | bought sold',
    ],
  ),
  ...inContext(beforeThing, [
    'HIDE FIND: hid found | hides finds',
    'MEET HELP INVITE: met helped invited | meet help invite',
  ]),
  ...inContext(
    {
      before: notAfterHave,
      after:
        /^ (me|us|you|him|her) (an?|the|my|your|some|two|three|money|flowers|chocolate|coffee|tea|cookies)\b/i,
    },
    [
      'BRING GIVE SEND: bring give send | bringing giving sending | brings gives sends | brought gave sent',
      'GIVE BRING SEND: give bring send | giving bringing sending | gives brings sends | gave brought sent',
    ],
  ),
  ...inContext(
    {
      before: notAfterHave,
      after:
        /^ ((an?|the|my|your|her|his|some|two|three|all the) )?(bread|cookies?|pies?|pizza|apples?|eggs?|sandwich(es)?|donuts?|chocolate)\b/i,
    },
    ['BAKE EAT BUY: bake eat buy | bakes eats buys | baking eating buying | baked ate bought'],
  ),
  ...inContext(
    {
      before: notAfterHave,
      after: /^ (the )?(soup|spaghetti|meat|fish|eggs|potatoes|onions|carrots|dinner|lunch|breakfast)\b/i,
    },
    ['EAT COOK BUY: eat cook buy | eats cooks buys | eating cooking buying | ate cooked bought'],
  ),
  ...inContext(
    {
      before: notAfterHave,
      after: /^ ((an?|the|my|your|her|his|some|two|three) )?(cup|coffee|tea|milk|water|wine|beer|soda)s?\b/i,
    },
    [
      'DRINK BUY BRING: drink buy bring | drinks buys brings | drinking buying bringing | drank bought brought',
    ],
  ),
  ...inContext({ after: /^ (ASL|English|Spanish|math|history|science|sign language)\b/i }, [
    'LEARN TEACH UNDERSTAND: learn teach understand | learns teaches understands',
    'LEARN TEACH STUDY: learning teaching studying | learned taught studied',
  ]),
  ...inContext({ after: /^ (an?|the|my|your|his|her) (book|story|email)\b/i }, [
    'READ WRITE: reading writing | read write | reads writes',
  ]),
  ...inContext(
    {
      after:
        /^ (an?|the|my|your|our|his|her) (mother|father|sister|brother|uncle|aunt|grandmother|grandfather|friends?|parents|neighbors?)\b/i,
    },
    [
      'VISIT HELP: visit help | visits helps | visiting helping | visited helped',
      'SEE HELP VISIT: see help visit | sees helps visits | saw helped visited',
    ],
  ),
  ...inContext(beforeThing, ['OPEN CLOSE: open close | opened closed | opening closing']),
  ...inContext({ after: atRest }, ['OPEN CLOSE: open closed | opens closes']),
  ...inContext(anywhere, [
    'WIN LOSE: win lose | wins loses | winning losing | won lost',
    'HUG KISS: hug kiss | hugs kisses | hugged kissed',
    'SHOWER REST: take_a_shower take_a_rest',
  ]),
  ...inContext({ after: /^ (me|you|him|her|us|my \w+|the \w+) (if|why|when|where|what|how)\b/i }, [
    'ASK TELL: asked told | ask tell',
  ]),
];

const whatOneWants = [
  ...inContext(anywhere, [
    'WANT LIKE NEED: want_to like_to need_to | wants_to likes_to needs_to',
    "DON'T-LIKE DON'T-WANT: don't_like don't_want | doesn't_like doesn't_want",
  ]),
  ...inContext(
    {
      after:
        /^ (an?|the|two|three|four|more|some|new|money|help|coffee|chocolate|water)\b(?! (minute|lot|sister|brother))/i,
    },
    ['WANT NEED: want need | wants needs | wanted needed'],
  ),
  ...inContext(
    {
      before: new RegExp(`\\b(${people}) $`, 'i'),
      after:
        /^ (an?|two|three|four|five|six|seven|nine|ten|some|new) (?!(lot|more|minutes?|years?|weeks?|hours?|days?|months?|meeting|test|headache|appointment|question|idea|problem|brothers?|sisters?|sons?|daughters?|children|eyes|hands|cousins?|aunts?|uncles?|friends?|wife|husband|name|secret|shower|rest|hug|break)\b)(?!\w+ed\b)[a-z]/i,
    },
    ['HAVE NEED WANT: have need want | has needs wants'],
  ),
  ...inContext(
    { after: /^ (an?|the|my|your|more|money|help|coffee|tea|chocolate|cheese|to|this|that|another)\b/i },
    ["DON'T-WANT DON'T-NEED: don't_want don't_need | doesn't_want doesn't_need"],
  ),
  ...inContext(
    {
      before: /^(?!how\b)/i,
      after:
        /^ (the|my|your|her|his|this|that|coffee|tea|chocolate|soup|milk|water|bread|cheese)\b(?!.*\b(hair|eyes|face|name|weather|sun|rain|snow|wind)\b)/i,
    },
    ['LIKE WANT NEED: like want need | likes wants needs'],
  ),
  ...inContext({ before: new RegExp(`\\b(${people}|dog|cat|baby|but) $`, 'i') }, ["CAN CAN'T: can can't"]),
  ...inContext(
    {
      before: /(^|[.,?!] |\b(but|and|that|because|so|if|when) )(you|we|i|they) $/i,
      after: /^(?! (always|still|never|see|only)\b)/i,
    },
    ['CAN SHOULD MUST: can should have_to'],
  ),
  ...inContext({ after: /^ (i|we)\b/i }, ['CAN SHOULD: can should']),
];

const questions = [
  ...inContext({ after: /^ (do|did|can|should) (i|we|you) (?!(live|want|come from)\b)[a-z]/i }, [
    'WHERE WHEN WHY: where when why',
  ]),
  ...inContext(
    { before: /^$/, after: /^ (is|are) (my|your|the|his|her|our|you|we|she|he|they)\b[^?]* ?\w+ing\b/i },
    ['WHY WHEN WHERE: why when where'],
  ),
  ...inContext(anywhere, [
    'ENGLISH SPANISH A-S-L: English Spanish ASL',
    'MATH HISTORY: math history',
    'BASKETBALL FOOTBALL: basketball football',
    'CHRISTMAS HANUKKAH THANKSGIVING: Christmas Hanukkah Thanksgiving',
  ]),
];

export const frames: Frame[] = [
  ...who,
  ...numbers,
  ...animals,
  ...food,
  ...things,
  ...where,
  ...when,
  ...how,
  ...whatOneDoes,
  ...whatOneWants,
  ...questions,
];
