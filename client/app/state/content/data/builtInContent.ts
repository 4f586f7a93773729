import type { ContentData, ContentTables, ModuleId, ModuleTables, SharedTables } from './contentRecords';
import { contentStamps, joinContentTables } from './joinContentTables';

let joined: ContentData | undefined;

function load(): ContentData {
  joined ??= joinContentTables(readTables());
  return joined;
}

/** The tables are made by `npm run make:course`: one for all modules, and one for each. */
export function readTables(): ContentTables {
  const { getShared, moduleGetters }: TableGetters = require('@/content/.cache');
  const shared = getShared();
  const tables = { ...shared, LUs: { ...shared.LUs } } as ContentTables;
  for (const getModule of Object.values(moduleGetters)) {
    for (const [name, table] of Object.entries(getModule())) {
      const key = name as keyof ModuleTables;
      tables[key] = Object.assign(tables[key] ?? {}, table);
    }
  }
  return tables;
}

interface TableGetters {
  getShared: () => SharedTables;
  moduleGetters: Record<ModuleId, () => ModuleTables>;
}

/**
 * The course that came with the app. Its tables are read when one of them is first asked for. There is no spread in
 * this object, because the compiler makes a copy of such an object, which asks for all of them.
 */
export const builtInContent: ContentData = {
  msUpdate: contentStamps.msUpdate,
  msUpdateServer: contentStamps.msUpdateServer,
  get lessons() {
    return load().lessons;
  },
  get LUs() {
    return load().LUs;
  },
  get modules() {
    return load().modules;
  },
  get nonSignLUs() {
    return load().nonSignLUs;
  },
  get sourceVidCategories() {
    return load().sourceVidCategories;
  },
  get collections() {
    return load().collections;
  },
  get tasksAndInfoScreens() {
    return load().tasksAndInfoScreens;
  },
  get oldLuIds() {
    return load().oldLuIds;
  },
  get videoIdSizings() {
    return load().videoIdSizings;
  },
  get glossAlts() {
    return load().glossAlts;
  },
  get alike() {
    return load().alike;
  },
};
