import { buildCourse } from '@/state/content/buildCourse';
import { readTables } from '@/state/content/builtInContent';
import type { ContentTables, LuRecord } from '@/state/content/contentRecords';
import { joinContentTables } from '@/state/content/joinContentTables';
import {
  forgetLanguageUnits,
  getLU,
  getLUFromVideoId,
  getLUs,
  getLUsAsArr,
} from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import type { BenchRow } from './row';

/** What the course is planned to grow to. */
const SIGN_COUNT = 4230;
const LOOK_UP_COUNT = 10_000;

/** The shipped tables, with copies of its modules and signs until there are as many as planned. */
function makeFullTables(): ContentTables {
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
    videoId: record.videoId?.replace('[', `${copy}[`),
    glossLUs: Object.fromEntries(glossLUs),
  };
}

let text: string | undefined;

/** Milliseconds from the text of the tables to the finished course. */
function measureBuilding(): number {
  text ??= JSON.stringify(makeFullTables());
  const start = performance.now();
  gState.contentData = joinContentTables(JSON.parse(text));
  forgetLanguageUnits();
  gState.course = buildCourse(gState.contentData, getLUs());
  return performance.now() - start;
}

function measureReading(): number {
  text ??= JSON.stringify(makeFullTables());
  const start = performance.now();
  JSON.parse(text);
  return performance.now() - start;
}

function measureLookUps(getKey: (index: number) => string, find: (key: string) => unknown): number {
  if (!gState.course) measureBuilding();
  const keys = Array.from({ length: LOOK_UP_COUNT }, (_, index) => getKey(index));
  const start = performance.now();
  for (const key of keys) if (!find(key)) throw new Error(`Not found: ${key}`);
  return performance.now() - start;
}

const getSign = (index: number) => getLUsAsArr()[(index * 7) % getLUsAsArr().length]!;

export const rows: BenchRow[] = [
  {
    name: `build the course of ${SIGN_COUNT} signs (baseline: only read its tables)`,
    measure: measureBuilding,
    baseline: measureReading,
  },
  {
    name: `${LOOK_UP_COUNT} signs by id`,
    measure: () =>
      measureLookUps(
        (index) => getSign(index).id,
        (id) => getLU(id),
      ),
  },
  {
    name: `${LOOK_UP_COUNT} signs by video`,
    measure: () => measureLookUps((index) => getSign(index).getVideoId()!, getLUFromVideoId),
  },
  {
    name: `${LOOK_UP_COUNT} signs by translation`,
    measure: () =>
      measureLookUps(
        (index) => getSign(index).getTranslation(),
        (text) => getLU(text, false, true),
      ),
  },
];
