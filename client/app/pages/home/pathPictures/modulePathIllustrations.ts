import type { ModuleId } from '@/state/content/data/contentRecords';
import { editionData } from '@/state/core/editionData';
import { modulePathIllustrationsBase, type PathIllustrationEntry } from './modulePathIllustrationsBase';

type Table = Record<ModuleId, PathIllustrationEntry[]>;

/** The pictures of single countries' editions. The list of a module replaces its usual one. */
const byCountry: Record<string, Table> = {};

/** A map, because the course and its module ids also come from the server. */
export const modulePathIllustrations: ReadonlyMap<ModuleId, PathIllustrationEntry[]> = new Map(
  Object.entries({ ...modulePathIllustrationsBase, ...byCountry[editionData.mainCountry] }),
);
