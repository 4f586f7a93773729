import { build } from '@/platform/device/build';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getLU, resetLanguageUnits } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { getGlossLuReferencesCacheObj } from './glossHoleCandidates';
import { getTaskTypeObj, type TaskType, taskTypeIds, taskTypes } from './taskTypes';

const long = (length: number) => 'x'.repeat(length);

/** Signs at the limits of the rules, beside those of the course. */
const extraLUs = {
  [long(17)]: { videoId: 'V1[1s]' },
  [long(18)]: { videoId: 'V2[1s]' },
  [long(27)]: { videoId: 'V3[1s]' },
  [long(28)]: { videoId: 'V4[1s]' },
  [long(64)]: { videoId: 'V5[1s]' },
  [long(65)]: { videoId: 'V6[1s]' },
  'one two three four five': { videoId: 'V7[1s]', gloss: 'ONE TWO THREE FOUR FIVE' },
  'one two three four five six': { videoId: 'V8[1s]', gloss: 'ONE TWO-THREE FOUR FIVE' },
  Pointed: {
    videoId: 'V9[1s]',
    gloss: 'TEA point WANT',
    glossLUs: { TEA: 'Tea', point: 'You', WANT: 'Want' },
  },
};

beforeEach(() => {
  const course = getFixtureCourse();
  Object.assign(course.LUs, structuredClone(extraLUs));
  gState.contentData = course;
  resetLanguageUnits();
});

test.each<[TaskType, string, boolean]>([
  ['FILL_IN_GLOSS_HOLE', 'I want coffee.', true],
  ['FILL_IN_GLOSS_HOLE', 'Coffee', true],
  ['FILL_IN_GLOSS_HOLE', 'Hello, friend.', false],
  ['FILL_IN_GLOSS_HOLE', 'Pointed', false],
  ['MULTI_MATCH_SIGNS_WITH_TRANSLATIONS', long(17), true],
  ['MULTI_MATCH_SIGNS_WITH_TRANSLATIONS', long(18), false],
  ['SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', 'Coffee', true],
  ['SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', 'Hello', false],
  ['SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS', 'Hello', true],
  ['SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS', 'I want coffee.', false],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'I want coffee.', true],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'Hello, friend.', false],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'one two three four five', false],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'one two three four five six', false],
  ['SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', 'one two three four five', true],
  ['SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', 'one two three four five six', false],
  ['SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', 'Hello', false],
  ['SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', long(64), true],
  ['SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', long(65), false],
  ['SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', long(27), true],
  ['SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', long(28), false],
  ['SPELL_FROM_VIDEO', 'M-I-A', false],
])('%s for "%s": %s', (taskType, luId, isAllowed) => {
  expect(taskTypes[taskType].getifAllowed(getLU(luId)!)).toBe(isAllowed);
});

test('browsers get no tasks with four signs', () => {
  build.isWeb = true;
  expect(taskTypes.SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS.getifAllowed(getLU('Tea')!)).toBe(false);
  build.isWeb = false;
});

test('the wanted frequencies are shares of all tasks', () => {
  const shares = taskTypeIds.map((id) => taskTypes[id].getDesiredFrequency()!);
  expect(shares.reduce((sum, share) => sum + share, 0)).toBeCloseTo(1);
  expect(taskTypes.FILL_IN_GLOSS_HOLE.getDesiredFrequency()).toBeCloseTo(3 / 12.2);
  expect(taskTypes.FILL_IN_GLOSS_HOLE.getDesiredFrequencySentenceTasks()).toBe(1);
  expect(taskTypes.FILL_IN_GLOSS_HOLE.getDesiredFrequencySignTasks()).toBeUndefined();
  expect(taskTypes.SPELL_FROM_VIDEO.getDesiredFrequency()).toBe(0);
});

test('a type is found by its id, and only by that', () => {
  expect(getTaskTypeObj('SPELL_FROM_VIDEO')).toBe(taskTypes.SPELL_FROM_VIDEO);
  expect(getTaskTypeObj('toString' as TaskType)).toBeUndefined();
  expect(() => getTaskTypeObj('' as TaskType)).toThrow('3bfe7a8283');
});

test('a sign knows the sentences in which it can be missing', () => {
  const { referencesToSignByLuId } = getGlossLuReferencesCacheObj();
  const getSentences = (luId: string) => referencesToSignByLuId.get(luId)?.map((lu) => lu.getId());
  expect(getSentences('Want')).toEqual(['I want coffee.', 'Do you want milk?']);
  expect(getSentences('Thank you')).toBeUndefined();
});
