import type { ModuleId } from '@/state/content/data/contentRecords';
import { editionData } from '@/state/core/editionData';
import { modulePathIllustrationsBase, type PathIllustrationEntry } from './modulePathIllustrationsBase';

type Table = Record<ModuleId, PathIllustrationEntry[]>;

/** Pictures of country editions. They replace the default list of a module. */
const byCountry: Record<string, Table> = {};

/** A `Map`, because module ids can come from the server. */
export const modulePathIllustrations: ReadonlyMap<ModuleId, PathIllustrationEntry[]> = new Map(
  Object.entries({ ...modulePathIllustrationsBase, ...byCountry[editionData.mainCountry] }),
);
