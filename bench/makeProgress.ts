import type { StoredUserObjects } from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

export const SIGNS = 3000;
export const LESSONS = 300;
const ANSWERS_PER_LESSON = 14;
const INSTRUCTIONS_PER_LESSON = 6;
const MINUTE_MS = 60_000;

export const getSign = (index: number) => `I know sign ${index % SIGNS}.`;
export const getLesson = (index: number) => `NORMAL_Lesson_number_${index}`;
const getTime = (minutes: number) => new Date(Date.UTC(2025, 0, 1) + minutes * MINUTE_MS).toISOString();
export const list = <Item>(length: number, make: (index: number) => Item) =>
  Array.from({ length }, (_, index) => make(index));

/** Returns the progress of a learner after a year of daily lessons. */
export function makeProgress(): StoredUserObjects {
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
  const days = list(365, (day) => getTime(day * 1440));
  return {
    languageUnitHistoryObjects: list(SIGNS, (index) => ({
      luId: getSign(index),
      objectType: 'LanguageUnitHistory',
      taskResponsesAndFlashCardResponses: [],
      timesGivenWronglyAsAnswer: [],
      cc: 9,
      sc: 3,
      ls: 1767225600000 + index,
      scd: 2,
      cw: 2,
      lm: 1767215600000,
      cse: 15,
      ssd: 4,
      s: 1767225600000,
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
      repSessionCompletions: list(730, (index) => ({
        type: 'quiz',
        score0to1: 0.9,
        whenStarted: getTime(index * 720),
        whenCompleted: getTime(index * 720 + 5),
      })),
      daysUserVisitedApp: days,
      appInstances: [
        { objectType: 'AppInstance', id: 'old phone', daysOfActivity: days, lastClientUpdate: days[364] },
      ],
      notifications: list(28, (index) => ({
        type: 'Standard',
        header: 'Time to practise',
        subHeader: 'Three signs are waiting for you.',
        when: days[364 - index],
      })),
      pageVisitCounts: Object.fromEntries(list(45, (page) => [`SomeRatherLongPage${page}`, 99])),
      pageLastVisitDates: Object.fromEntries(list(45, (page) => [`SomeRatherLongPage${page}`, days[page]])),
      codeDateMsArr: list(52, (week) => Date.parse(days[week * 7]!)),
    },
  };
}
