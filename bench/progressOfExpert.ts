import '@/globals';
import { build } from '@/platform/device/build';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { getFixtureTables } from '@/state/content/fixtureCourse';
import { getCourse } from '@/state/content/getCourse';
import { gState } from '@/state/core/gState';
import { addUserObjectsToState } from '@/state/progress/addUserObjectsToState';
import { readUserObjectsOfDevice } from '@/state/progress/device/fetchUserObjectsFromAsyncStorage';
import { saveUserObjectsToAsyncStorage } from '@/state/progress/device/saveUserObjectsToAsyncStorageInABit';
import { storeAtOnce } from '@/state/progress/device/storeAtOnce';
import type { StoredUserObjects } from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { setItem } from '@/state/storage/keyValueStore';
import { waitNMs } from '@/state/time/time';

/** Runs in a browser: somebody who knows many signs opens the app and learns on. */
Object.assign(build, { isWeb: true, isAndroid: false });

const SIGNS = 3000;
const LESSONS = 300;
const ANSWERS_PER_LESSON = 14;
const INSTRUCTIONS_PER_LESSON = 6;
const MINUTE_MS = 60_000;
const KEY = 'userObjects_American_Sign_Language';

const getSign = (index: number) => `I know sign ${index % SIGNS}.`;
const getLesson = (index: number) => `NORMAL_Lesson_number_${index}`;
const getTime = (minutes: number) => new Date(Date.UTC(2025, 0, 1) + minutes * MINUTE_MS).toISOString();
const list = <Item>(length: number, make: (index: number) => Item) =>
  Array.from({ length }, (_, index) => make(index));

function openLargeCourse(): void {
  const tables = getFixtureTables();
  tables.LUs = Object.fromEntries(
    list(SIGNS, (index) => [getSign(index), { videoId: `VID_0001[${index}s]` }]),
  );
  tables.normalLessons = Object.fromEntries(
    list(LESSONS, (index) => [
      getLesson(index),
      { type: 'normal', luIds: list(10, (sign) => [getSign(index * 10 + sign)]) },
    ]),
  );
  tables.modules = { All_NEW: { title: 'All', versionTag: 'DEC-24', lessons: list(LESSONS, getLesson) } };
  Object.assign(tables, { conversationLessons: {}, staticLessons: {}, chatLessons: {} });
  gState.contentData = joinContentTables(tables);
  getCourse();
}

function makeProgress(): StoredUserObjects {
  const makeAnswer = (lesson: number, index: number): StoredRecord => ({
    when: getTime(lesson * 60 + index),
    taskType: 'SEE_SIGN_PICK_1_TEXT_OPTION',
    answerWasCorrect: index % 5 !== 0,
    lessonId: getLesson(lesson),
    mainLuId: getSign(lesson * 10 + index),
    stringAnswer: getSign(lesson * 10 + index),
    luIdOfAnswer: getSign(lesson * 10 + index),
    taskId: `SEE_SIGN_PICK_1_TEXT_OPTION_${lesson}_${index}_abcdef`,
    objectType: 'TaskResponse',
  });
  return {
    languageUnitHistoryObjects: list(SIGNS, (index) => ({
      luId: getSign(index),
      objectType: 'LanguageUnitHistory',
      taskResponsesAndFlashCardResponses: [],
      timesGivenWronglyAsAnswer: [],
      ...{
        cc: 9,
        sc: 3,
        ls: 1767225600000 + index,
        scd: 2,
        cw: 2,
        lm: 1767215600000,
        cse: 15,
        ssd: 4,
        s: 1767225600000,
      },
    })),
    lessonHistoryObjects: list(LESSONS, (lesson) => ({
      taskResponsesAndInstructionCompletions: [
        ...list(ANSWERS_PER_LESSON, (index) => makeAnswer(lesson, index)),
        ...list(INSTRUCTIONS_PER_LESSON, (index) => ({
          when: getTime(lesson * 60 + 30 + index),
          languageUnitId: getSign(lesson * 10 + index),
          objectType: 'InstructionCompletion',
        })),
      ],
      lessonInfoScreenCompletions: [],
      lessonId: getLesson(lesson),
      progressPercentage: 100,
      numberOfPoints: 140,
      hashCounts: Object.fromEntries(list(ANSWERS_PER_LESSON, (index) => [`h${index}ab`, 1])),
      lastTimeCompleted: getTime(lesson * 60 + 40),
      objectType: 'LessonHistory',
    })),
    statsObject: {
      objectType: 'Stats',
      numberOfPoints: 40_000,
      lessonCompletionHistoriesById: Object.fromEntries(
        list(LESSONS, (lesson) => [
          getLesson(lesson),
          { completions: [{ when: getTime(lesson * 60 + 40), score0to1: 0.8, oldLessonId: null }] },
        ]),
      ),
      lessonEnterHistoriesById: Object.fromEntries(
        list(LESSONS, (lesson) => [getLesson(lesson), { dateArr: [getTime(lesson * 60)] }]),
      ),
      repSessionCompletions: list(400, (index) => ({
        type: 'quiz',
        score0to1: 0.9,
        whenStarted: getTime(index * 1000),
        whenCompleted: getTime(index * 1000 + 5),
      })),
      daysUserVisitedApp: list(365, (day) => getTime(day * 1440)),
    },
  };
}

/** The longest time for which nothing else could happen while the step ran. */
async function getLongestHold(step: () => Promise<unknown>): Promise<number> {
  const { port1, port2 } = new MessageChannel();
  let longest = 0;
  let latest = performance.now();
  port1.onmessage = () => {
    const now = performance.now();
    longest = Math.max(longest, now - latest);
    latest = now;
    port2.postMessage(null);
  };
  port2.postMessage(null);
  await step();
  await new Promise((resolve) => setTimeout(resolve, 50));
  port1.close();
  return longest;
}

function restore(): void {
  const found = readUserObjectsOfDevice();
  if (!found) throw new Error('Nothing was stored');
  addUserObjectsToState(found);
  if (gState.languageUnitHistoryObjects.length !== SIGNS) throw new Error('Signs are missing');
  if (Object.keys(gState.lessonHistoriesByLessonId).length !== LESSONS)
    throw new Error('Lessons are missing');
}

/** The progress is there, as an earlier version of the app has left it: in one text. */
async function prepare(): Promise<void> {
  openLargeCourse();
  setItem(KEY, JSON.stringify(makeProgress()));
  restore();
  // The browser clears up after the long text
  await waitNMs(500);
}

function forgetProgress(): void {
  gState.statsObject = null;
  gState.lessonHistoriesByLessonId = {};
  gState.languageUnitHistoriesByLuId = {};
  gState.languageUnitHistoryObjects = [];
}

Object.assign(globalThis, {
  async measureRestore() {
    await prepare();
    await saveUserObjectsToAsyncStorage();
    forgetProgress();
    const start = performance.now();
    restore();
    return performance.now() - start;
  },
  async measureSave() {
    await prepare();
    return getLongestHold(() => saveUserObjectsToAsyncStorage());
  },
  /** What every answer costs before the next thing can be shown. */
  async measureAnswer() {
    await prepare();
    await saveUserObjectsToAsyncStorage();
    const start = performance.now();
    storeAtOnce([
      gState.statsObject!,
      gState.lessonHistoriesByLessonId[getLesson(1)]!,
      gState.languageUnitHistoryObjects[1]!,
    ]);
    return performance.now() - start;
  },
});
