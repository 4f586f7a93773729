import { addParamsForEvent } from '@/state/analytics/addParamsForEvent';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { secondaryStorage } from '@/state/storage/secondaryStorage';

type Fields = Record<string, unknown>;

/** Sources of the data page by label. Each returns its current value. */
export const dataSources = new Map<string, () => unknown>([
  ['Stats-obj', getStatsFields],
  ['global.stateVarsAsyncStorage', () => globalThis.stateVarsAsyncStorage],
  ['gState', () => gState],
  ['gState.assetDownloadStateObjects', () => gState.assetDownloadStateObjects],
  ['gState.lessonsWhereAssetLoadingIsFinished', () => gState.lessonsWhereAssetLoadingIsFinished],
  ['gState.preloadedLuAssets', () => gState.preloadedLuAssets],
  ['gState.imageObjectsOfPreloadedLuAssets', () => gState.imageObjectsOfPreloadedLuAssets],
  ['Event params', () => addParamsForEvent({}, false)],
  ['abParams', () => abParams],
  ['Strings/numbers/etc from global state', () => groupSimpleFields(gState)],
  ['settings.ab', () => settings.ab],
  ['global.logConsole', () => globalThis.logConsole],
  ['reportLog', getReports],
  ['global.flashMessageLog', () => globalThis.flashMessageLog],
  ['secondaryStorage.getAll()', () => secondaryStorage.getAll()],
  ['settings', () => settings],
]);

/** Returns the statistics and their main fields. Right after a log-out there is no statistics object. */
function getStatsFields(): Fields {
  const { userEmail, statsObject } = gState;
  const { trackingVersionUponFirstUse, checkpointObj, devMessageObj, ab } = (statsObject ?? {}) as Fields;
  return { userEmail, trackingVersionUponFirstUse, checkpointObj, devMessageObj, ab, statsObject };
}

function getReports(): Fields {
  const { reportLog, localLog, stackLog } = gState;
  return { reportLog, localLog, stackLog };
}

/** Groups strings, numbers and booleans by type. */
function groupSimpleFields(record: object): Record<'strings' | 'numbers' | 'booleans' | 'all', Fields> {
  const groups = { strings: {} as Fields, numbers: {} as Fields, booleans: {} as Fields, all: {} as Fields };
  const isSimple = (value: unknown) => typeof value === 'string' || typeof value === 'number';
  for (const [name, value] of Object.entries(record)) {
    if (typeof value === 'string') groups.strings[name] = value;
    if (typeof value === 'number') groups.numbers[name] = value;
    if (typeof value === 'boolean') groups.booleans[name] = value;
    if (isSimple(value) || (Array.isArray(value) && isSimple(value[0]))) groups.all[name] = value;
  }
  return groups;
}
