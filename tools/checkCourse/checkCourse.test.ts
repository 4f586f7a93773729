import { countGuesses } from './countGuesses';
import '@/layout/answers/normalizeTextOptionRows';
import '@/texts/trans';
import { build } from '@/platform/device/build';
import { readTables } from '@/state/content/data/builtInContent';
import type {
  ChatLessonRecord,
  ContentTables,
  InfoScreenRecord,
  LuMaterial,
  StaticTaskParams,
} from '@/state/content/data/contentRecords';
import { getFixtureTables } from '@/state/content/fixtureCourse';
import { getCourse } from '@/state/content/getCourse';
import { gState } from '@/state/core/gState';
import { findCourseProblems } from './findCourseProblems';

const getTexts = (tables: ContentTables) =>
  findCourseProblems(tables).map(({ table, entry, text }) => `${table}, ${entry}: ${text}`);

describe('the course that comes with the app', () => {
  test('has no faults', () => {
    expect(getTexts(readTables())).toEqual([]);
  });

  test('asks what a sentence means so that the clip is needed', () => {
    expect(countGuesses(readTables(), String).tooEasy).toEqual([]);
  });

  test('lets nobody turn into somebody else in a dialogue', () => {
    const { conversationLessons, sourceVidCategories } = readTables();
    const findSigner = (videoId = '') =>
      Object.keys(sourceVidCategories).find((name) =>
        sourceVidCategories[name]!.includes(videoId.split('[')[0]!),
      );
    const torn = Object.entries(conversationLessons).filter(([, { convoFlow }]) => {
      const sides = new Set(convoFlow.map(({ who, videoId }) => `${who} is ${findSigner(videoId)}`));
      return sides.size !== 2;
    });
    // A single sign is signed by whoever teaches it: such a turn has to become a sentence
    expect(torn.map(([id]) => id)).toEqual([]);
  });

  test('makes every step of every lesson', () => {
    globalThis.report = jest.fn(async () => {});
    // Development builds make all steps when they build the course, and stop at the first fault.
    build.isDev = true;
    const course = getCourse();
    build.isDev = false;
    expect(gState).toMatchObject({ messagesNonReadyLessons: {}, contentErrorsByLessonId: {} });
    const open = course.getAllLessons().filter((lesson) => !lesson.getIfHandMarkedNotAvailable());
    expect(course.getLessons()).toEqual(open);
    expect(globalThis.report).not.toHaveBeenCalled();
  });
});

type Fault = [complaint: string, spoil: (tables: ContentTables) => unknown];

const material = (tables: ContentTables, luId: string): LuMaterial =>
  tables.generatedTaskMaterial.NORMAL_Drinks![luId]!;
const task = (tables: ContentTables, step: number) =>
  tables.staticLessons.STATICS_Welcome!.staticFlow[step - 1] as StaticTaskParams;
const chat = ({ chatLessons }: ContentTables) =>
  (chatLessons.CHAT_Feedback as Required<ChatLessonRecord>).chatFlow;
const infoScreen = (tables: ContentTables) =>
  tables.lessonInfoScreenRecords.NORMAL_Drinks!.Tea!.infoScreen as InfoScreenRecord;

const faults: Fault[] = [
  // Modules
  [
    'modules, CONVO_1: stands in the course twice.',
    ({ modules }) => modules.Welcome_NEW!.lessons.push('CONVO_1'),
  ],
  [
    'modules, Friends_NEW: has the unknown icon "Dragon".',
    ({ modules }) => (modules.Friends_NEW!.icon = 'Dragon'),
  ],
  [
    'modules, Friends_NEW: is made for "MAY-99", so no learner of this edition sees it.',
    ({ modules }) => (modules.Friends_NEW!.versionTag = 'MAY-99'),
  ],
  [
    'staticLessons, isForOnboarding: must mark exactly one lesson, the first of the course. It marks none.',
    ({ staticLessons }) => delete staticLessons.STATICS_Welcome!.isForOnboarding,
  ],

  // Signs
  [
    'LUs, Friend: is signed like GET. Write both in one line of alike.md, or sign one otherwise.',
    ({ LUs }) => [
      Object.assign(LUs.Hello!, { gloss: 'GET' }),
      Object.assign(LUs.Friend!, { gloss: 'ACQUIRE' }),
    ],
  ],

  [
    'LUs, Latte: stands in no collection. Write it into collections.md, beside signs that could take its place.',
    ({ LUs }) => (LUs.Latte = { videoId: 'FIX_0001[77s]', isWord: true }),
  ],

  // Normal lessons and their tasks
  [
    'normalLessons, NORMAL_Drinks: teaches "Tea" twice.',
    ({ normalLessons }) => normalLessons.NORMAL_Drinks!.luIds.push('Tea'),
  ],
  [
    'normalLessons, NORMAL_Friends: teaches 3 signs. It should be 4 to 7.',
    ({ normalLessons }) => normalLessons.NORMAL_Friends!.luIds.splice(2, 1),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, Coffee: (pickFrom2Signs) offers the sign itself as the wrong one.',
    (tables) => (material(tables, 'Coffee').pickFrom2Signs = 'Coffee'),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, Coffee: (pickFrom4Signs) offers "Cocoa", which does not exist.',
    (tables) => (material(tables, 'Coffee').pickFrom4Signs = ['Tea', 'Milk', 'Cocoa']),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, Coffee: (textOptions) offers "coffee!" as wrong, which is right.',
    (tables) => (material(tables, 'Coffee').textOptions = ['coffee!', 'Tea']),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, I like tea.: (textOptions) offers "We like tea" as wrong, but the signs say that as well.',
    (tables) => {
      Object.assign(tables.LUs['I like tea.']!, {
        gloss: 'TEA LIKE',
        glossLUs: { TEA: 'Tea', LIKE: 'Like' },
      });
      Object.assign(material(tables, 'I like tea.'), { textOptions: ['We like tea'], glossHole: undefined });
    },
  ],
  [
    'generatedTaskMaterial, NORMAL_Friends, M-I-A: (spell) needs capital letters for the keyboard in "en | hard".',
    ({ generatedTaskMaterial }) => (generatedTaskMaterial.NORMAL_Friends!['M-I-A']!.spell = 'en | hard'),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, I like tea.: (glossHole) has a hole that makes "TEA ME" of the gloss "TEA ME LIKE".',
    (tables) => (material(tables, 'I like tea.').glossHole = '[TEA|MILK] ME'),
  ],
  [
    'generatedTaskMaterial, NORMAL_Drinks, I like tea.: (glossHole) has no alternatives in "TEA ME [LIKE]". Write them like this: "ME [LIKE|WANT] TEA".',
    (tables) => (material(tables, 'I like tea.').glossHole = 'TEA ME [LIKE]'),
  ],
  [
    'customQuestionTasks, NORMAL_Drinks, I want coffee.: (SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION) "What does she want?" needs its right answer "coffee" exactly once among "Coffee", "Tea".',
    ({ customQuestionTasks }) => {
      customQuestionTasks.NORMAL_Drinks!['I want coffee.']!.SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION = {
        customHeader: 'What does she want?',
        textOptionRows: [['Coffee'], ['Tea']],
        customQuestionAnswer: 'coffee',
      };
    },
  ],

  [
    'normalLessons, NORMAL_Drinks: cannot start: everything in its first two rows uses signs that it teaches later.',
    ({ normalLessons }) => {
      normalLessons.NORMAL_Drinks!.luIds = ['I want coffee.', 'I like tea.', 'Coffee', 'Tea'];
    },
  ],
  [
    'normalLessons, NORMAL_Drinks: ends with two hard tasks, but only 1 of its signs have one.',
    ({ generatedTaskMaterial }) => {
      const { Water, ...others } = generatedTaskMaterial.NORMAL_Drinks!;
      for (const other of Object.values(others))
        Object.assign(other, { pickFrom4Signs: null, signSequence: null });
    },
  ],

  // Info screens
  [
    'lessonInfoScreenRecords, NORMAL_Drinks, Tea: (infoScreen) has the info screen "your_face_signs_too", whose id another one has too.',
    (tables) => (infoScreen(tables).id = 'your_face_signs_too'),
  ],
  [
    'lessonInfoScreenRecords, NORMAL_Drinks, Tea: (infoScreen) has a "*" without a partner in "*Tea first".',
    (tables) => (infoScreen(tables).textParagraphs = ['*Tea first']),
  ],

  // Handcrafted lessons
  [
    'staticLessons, STATICS_Welcome, step 4: has the answer "do you want milk" twice.',
    (tables) => task(tables, 4).textOptionRows!.push(['Do you want milk']),
  ],
  [
    'staticLessons, STATICS_Welcome, step 5: matches "Coffee" and "Latte", which mean the same.',
    (tables) => {
      tables.LUs.Latte = { videoId: 'FIX_0001[77s]', translations: ['Latte', 'coffee'] };
      task(tables, 5).LUs = ['Coffee', 'Latte'];
    },
  ],
  [
    'staticLessons, STATICS_Welcome: starts with an info screen.',
    ({ staticLessons }) => staticLessons.STATICS_Welcome!.staticFlow.splice(0, 2),
  ],

  // Conversations and chats
  [
    'conversationLessons, CONVO_1, turn 2: has the same speaker as the turn before.',
    ({ conversationLessons }) => (conversationLessons.CONVO_1!.convoFlow[1]!.who = 'USER'),
  ],
  [
    'chatLessons, CHAT_Feedback, native step 1: has the unknown picture "Nila angry".',
    (tables) => (chat(tables)[0]!.avatar = 'Nila angry' as never),
  ],

  // Collections
  [
    'collections, drinks: is related to "food", which does not exist.',
    ({ collections }) => (collections.drinks!.related = ['food']),
  ],
];

test('a tiny course without faults is only too small to practice with', () => {
  expect(getTexts(getFixtureTables())).toEqual([
    'LUs, practice: has no sign for the letters C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z.',
    'LUs, practice: has 0 spelled words of three letters. The game with them needs 14.',
    'LUs, practice: has 14 short words. The game with them needs 15.',
  ]);
});

test.each(faults)('%s', (complaint, spoil) => {
  const tables = getFixtureTables();
  spoil(tables);
  expect(getTexts(tables)).toContain(complaint);
});

test.each([
  [
    'both wrong ones',
    ['Do you want tea?', 'Do we want milk?'],
    'Welcome: 100 % can be guessed, as in 1.md:7',
  ],
  [
    'needs the clip if the second wrong one keeps the mistake of the first',
    ['Do you want tea?', 'Do we want tea?'],
    undefined,
  ],
])('the right meaning %s', (_, textOptions, complaint) => {
  const tables = getFixtureTables();
  tables.generatedTaskMaterial.NORMAL_Drinks!['Do you want milk?']!.textOptions = textOptions;
  expect(countGuesses(tables, () => '1.md:7').tooEasy[0]).toBe(complaint);
});
