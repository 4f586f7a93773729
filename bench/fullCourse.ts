import { readTables } from '@/state/content/data/builtInContent';
import type { ContentTables } from '@/state/content/data/contentRecords';

export const SIGN_COUNT = Object.keys(readTables().LUs).length;

/** Tables of one's own: a course that is built writes into its records. */
export function makeFullTables(): ContentTables {
  return structuredClone(readTables());
}
