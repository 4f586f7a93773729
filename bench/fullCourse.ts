import { readTables } from '@/state/content/data/builtInContent';
import type { ContentTables, LuRecord } from '@/state/content/data/contentRecords';

/** What the course is planned to grow to. */
export const SIGN_COUNT = 4230;

/** The shipped tables, with copies of its modules and signs until there are as many as planned. */
export function makeFullTables(): ContentTables {
  const shipped = readTables();
  const tables = structuredClone(shipped);
  const shippedIds = Object.keys(shipped.LUs);
  for (let copy = 1; Object.keys(tables.LUs).length < SIGN_COUNT; copy++) {
    const rename = (id: string) => (Object.hasOwn(shipped.LUs, id) ? `${id} (${copy})` : id);
    for (const id of shippedIds) tables.LUs[rename(id)] = copySign(shipped.LUs[id]!, id, copy, rename);
    for (const [id, lesson] of Object.entries(shipped.normalLessons)) {
      const luIds = lesson.luIds.map((row) => [row].flat().map(rename));
      tables.normalLessons[`${id}_${copy}`] = { ...lesson, luIds };
      const material = Object.entries(shipped.generatedTaskMaterial[id]!);
      tables.generatedTaskMaterial[`${id}_${copy}`] = Object.fromEntries(
        material.map(([luId, value]) => [rename(luId), structuredClone(value)]),
      );
    }
    for (const [id, module] of Object.entries(shipped.modules)) {
      const lessons = module.lessons.filter((lessonId) => Object.hasOwn(shipped.normalLessons, lessonId));
      tables.modules[`${id.replace(/_NEW$/, '')}_${copy}_NEW`] = {
        ...module,
        lessons: lessons.map((lessonId) => `${lessonId}_${copy}`),
      };
    }
  }
  return tables;
}

function copySign(record: LuRecord, id: string, copy: number, rename: (id: string) => string): LuRecord {
  const glossLUs = Object.entries(record.glossLUs ?? {}).map(([token, luId]) => [token, rename(luId)]);
  return {
    ...record,
    ...(!record.translations && { translation: record.translation ?? id }),
    videoId: record.videoId?.replace('[', `[${copy}h`),
    glossLUs: Object.fromEntries(glossLUs),
  };
}
