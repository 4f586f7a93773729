import { getItem, setItem } from '@/state/storage/keyValueStore';

const KEY = 'divIdHoverLogEnabled_v1';

/** Whether developers see the identifier of the element under the pointer in the console. */
export function getDivIdHoverLogEnabled(): boolean {
  if (typeof globalThis.divIdHoverLogEnabled !== 'boolean') globalThis.divIdHoverLogEnabled = readStored();
  return globalThis.divIdHoverLogEnabled;
}

function readStored(): boolean {
  try {
    return getItem(KEY) === 'true';
  } catch {
    return false;
  }
}

export function setDivIdHoverLogEnabled(enabled: boolean): void {
  globalThis.divIdHoverLogEnabled = enabled;
  try {
    setItem(KEY, enabled);
  } catch {
    // It then holds for this run.
  }
}
