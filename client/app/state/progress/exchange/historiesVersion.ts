import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';

const KEY = 'historiesVersion';

/**
 * The server counts the histories that the learner's devices send it. While its count is the one that this device
 * expects, nothing has come from elsewhere, and the histories need not be fetched. Nothing is stored until the device and
 * the server have been compared.
 */
let comparisons = 0;

export function getIfHistoriesMustBeCompared(): boolean {
  return getItem(KEY) === null;
}

/** Whether there can be something on the server that this device lacks. Some servers don't count. */
export function getIfHistoriesAreOutdated(versionOfServer: unknown): boolean {
  const isOther = typeof versionOfServer === 'number' && getItem(KEY) !== String(versionOfServer);
  return isOther || getIfHistoriesMustBeCompared();
}

/** Every start tries it until it has worked. */
export function noteThatHistoriesMustBeCompared(): void {
  removeItem(KEY);
}

export function noteThatHistoriesWereCompared(versionOfServer: unknown): void {
  comparisons++;
  setItem(KEY, typeof versionOfServer === 'number' ? versionOfServer : 'not counted');
}

/** To be called when histories are sent. The function that it gives counts them once they have arrived. */
export function startSendingHistories(count: number): () => void {
  const comparisonsBefore = comparisons;
  return () => {
    const known = Number(getItem(KEY) ?? Number.NaN);
    if (count === 0 || Number.isNaN(known)) return;
    // After a comparison in between nobody can tell whether they were in it
    if (comparisons === comparisonsBefore) setItem(KEY, known + count);
    else noteThatHistoriesMustBeCompared();
  };
}
