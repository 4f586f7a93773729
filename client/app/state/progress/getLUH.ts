import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from './records/LanguageUnitHistory';

const MAX_WAIT_MS = 25_000;

/** Stored ids of signs that have another id today. */
const aliases = new Map([
  ['jeg vet ikke', 'vet ikke'],
  ['blaa', 'blå'],
  ['AA', 'å'],
]);

/** Applied in order, each to the first occurrence only. */
const respellings: ((id: string) => string)[] = [
  (id) => id.replace('aa', 'å').replace('AA', 'å'),
  (id) => id.replace('ae', 'æ').replace('AE', 'Æ'),
  (id) => id.replace('oe', 'ø').replace('OE', 'Ø'),
  (id) => id.replace('_', ' '),
];

/** Returns the history (LUH) of a sign, or undefined. */
export function getLUH(luOrId: LanguageUnit | string): LanguageUnitHistory | undefined {
  if (!luOrId) throw new Error('cf32e7ee1f');
  const lu = typeof luOrId === 'string' ? getLU(luOrId) : luOrId;
  if (!lu) throw new Error('5198f55290');
  if (lu.objectType !== 'LanguageUnit') throw new Error('eea6ca92b8');
  const id = lu.getId();
  return find(id) ?? find(aliases.get(id) ?? id) ?? findRespelled(id);
}

function find(luId: string): LanguageUnitHistory | undefined {
  const byLuId = gState.languageUnitHistoriesByLuId;
  return Object.hasOwn(byLuId, luId) ? byLuId[luId] : undefined;
}

function findRespelled(luId: string): LanguageUnitHistory | undefined {
  let id = luId;
  for (const respell of respellings) {
    id = respell(id);
    const found = find(id);
    if (found) return found;
  }
  return undefined;
}

/** Returns all histories (LUHs), or those loaded so far. */
export function getLUHs(): LanguageUnitHistory[] {
  if (getIfWaitingForUserObjects()) {
    armWaitForUserObjectsWatchdog();
    return gState.languageUnitHistoryObjects;
  }
  if (!Array.isArray(gState.languageUnitHistoryObjects)) throw new Error('d5bbb8f4ac');
  return gState.languageUnitHistoryObjects;
}

export function getIfWaitingForUserObjects(): boolean {
  return Boolean(gState.authToken) && !gState.userObjectsHaveBeenFetched && !gState.lastObjectFetchFailed;
}

let isArmed = false;
let hasReported = false;

/** Reports a long wait for the progress, once per launch. */
export function armWaitForUserObjectsWatchdog(): void {
  if (isArmed || hasReported) return;
  isArmed = true;
  setTimeout(() => {
    isArmed = false;
    if (hasReported || !getIfWaitingForUserObjects()) return;
    hasReported = true;
    report('Waited >25s for user-objects to load');
  }, MAX_WAIT_MS);
}

globalThis.getLUH = getLUH;
