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

test('only a course that has changed is news, also when it goes back to what it was', () => {
  const first = publishContent(today);
  expect(publishContent({ ...today, msUpdate: today.msUpdate + 1000 }, first)).toBe(first);
  const next = publishContent({ ...today, msUpdate: today.msUpdate + 1000, alike: [['CAT', 'DOG']] }, first);
  expect(next.msUpdate).toBe(today.msUpdate + 1000);
  expect(publishContent(today, next).msUpdate).toBeGreaterThan(next.msUpdate);
});
