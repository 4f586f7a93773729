import { readTables } from '@/state/content/data/builtInContent';
import type { ContentTables } from '@/state/content/data/contentRecords';

export const SIGN_COUNT = Object.keys(readTables().LUs).length;

/** Returns a copy of the course's tables, because building the course changes its records. */
export function makeFullTables(): ContentTables {
  return structuredClone(readTables());
}
