import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';

const KEY = 'historiesVersion';
const IS_UNKNOWN = 'unknown';

/**
 * The server counts the histories that the learner's devices send it. While its count is the one that this device
 * expects, nothing has come from elsewhere, and the histories need not be fetched.
 */
let fetchCount = 0;

/** Whether there can be something on the server that this device lacks. Servers that don't count give nothing. */
export function getIfHistoriesAreOutdated(versionOfServer: unknown): boolean {
  const known = getItem(KEY);
  return known === IS_UNKNOWN || (typeof versionOfServer === 'number' && known !== String(versionOfServer));
}

/** Until the histories have been fetched, every start tries again. */
export function noteThatHistoriesMustBeFetched(): void {
  setItem(KEY, IS_UNKNOWN);
}

export function noteThatHistoriesWereFetched(versionOfServer: unknown): void {
  fetchCount++;
  if (typeof versionOfServer === 'number') setItem(KEY, versionOfServer);
  else removeItem(KEY);
}

/** To be called when histories are sent. The function that it gives counts them once they have arrived. */
export function startSendingHistories(count: number): () => void {
  const fetchCountAtStart = fetchCount;
  return () => {
    const known = getItem(KEY);
    if (count === 0 || known === null || known === IS_UNKNOWN) return;
    // After a fetch in between nobody can tell whether they were in it
    if (fetchCount === fetchCountAtStart) setItem(KEY, Number(known) + count);
    else noteThatHistoriesMustBeFetched();
  };
}

export function forgetHistoriesVersion(): void {
  removeItem(KEY);
}
