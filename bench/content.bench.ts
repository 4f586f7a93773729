import { buildCourse } from '@/state/content/data/buildCourse';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import {
  forgetLanguageUnits,
  getLU,
  getLUFromVideoId,
  getLUs,
  getLUsAsArr,
} from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { makeFullTables, SIGN_COUNT } from './fullCourse';
import type { BenchRow } from './row';

const LOOK_UP_COUNT = 10_000;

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
