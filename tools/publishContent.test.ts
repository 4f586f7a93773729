import { readTables } from '@/state/content/data/builtInContent';
import type { ContentData } from '@/state/content/data/contentRecords';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { publishContent } from './publishContent';

const earlierCourse = require('@/playthrough/earlierCourse.json') as ContentData;
const today = joinContentTables(readTables());

/** The fields that records of a table have, where the records don't tell apart what they are. */
const getFields = (records: object) => [...new Set(Object.values(records).flatMap(Object.keys))];

test('a published course has all that the first apps read', () => {
  const published = publishContent(today);
  expect(Object.keys(published)).toEqual(expect.arrayContaining(Object.keys(earlierCourse)));
  // Of a sign, each field may be missing
  for (const table of ['lessons', 'modules'] as const) {
    expect(getFields(published[table])).toEqual(expect.arrayContaining(getFields(earlierCourse[table])));
  }
  const lessons = Object.values(published.lessons).filter((lesson) => lesson.lessonType === 'NORMAL_LESSON');
  expect(lessons.filter((lesson) => !('handcraftedStuff' in lesson))).toEqual([]);
});

/** With anything else below a sign, the first apps can't open its lesson. */
const materialOfFirstApps = `
  pickFrom2Signs pickFrom4Signs pickFrom2Images seeImagePickFrom2Signs glossHole signSequence spell match yesOrNo
  manyAlternatives textOption textOptions infoScreen infoScreens instructOption instructOptions replacementTask
  FILL_IN_GLOSS_HOLE MULTI_MATCH_SIGNS_WITH_TRANSLATIONS SPELL_FROM_VIDEO
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS
  SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS
  SEE_TRANSLATION_ANSWER_YES_OR_NO SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS`;

test('a published course asks for no task that the first apps lack, or in which they take no answer', () => {
  const known = new Set(materialOfFirstApps.trim().split(/\s+/));
  const materials = Object.values(today.tasksAndInfoScreens).flatMap(Object.entries);
  const used = getFields(materials.map(([, material]) => material));
  expect(used.filter((key) => !known.has(key))).toEqual([]);
  const builtOfWords = materials.filter(
    ([, material]) => 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS' in material,
  );
  expect(builtOfWords.map(([luId]) => luId).filter((luId) => luId.endsWith('!'))).toEqual([]);
});

test('only a course that has changed is news, also when it goes back to what it was', () => {
  const first = publishContent(today);
  expect(publishContent({ ...today, msUpdate: today.msUpdate + 1000 }, first)).toBe(first);
  const next = publishContent({ ...today, msUpdate: today.msUpdate + 1000, alike: [['CAT', 'DOG']] }, first);
  expect(next.msUpdate).toBe(today.msUpdate + 1000);
  expect(publishContent(today, next).msUpdate).toBeGreaterThan(next.msUpdate);
});
