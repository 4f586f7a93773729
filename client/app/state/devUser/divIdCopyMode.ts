import { readDevItem, writeDevItem } from './createStoredToggle';

/** What pressing an element does in development builds: copy its identifier, with or without a message. */
export type DivIdCopyMode = 'ON' | 'ON_BUT_NO_FLASH' | 'OFF';

const KEY = 'divIdCopyMode_v1';
/** Key of earlier versions, which stored only on and off. */
const OLDER_KEY = 'divIdCopyEnabled_v1';

const modesByText = new Map<unknown, DivIdCopyMode>([
  ['ON', 'ON'],
  ['true', 'ON'],
  ['OFF', 'OFF'],
  ['false', 'OFF'],
  ['ON_BUT_NO_FLASH', 'ON_BUT_NO_FLASH'],
  ['ON BUT NO FLASH', 'ON_BUT_NO_FLASH'],
]);

export function getDivIdCopyMode(): DivIdCopyMode {
  const known = modesByText.get(globalThis.divIdCopyMode);
  if (known) return known;
  const mode = modesByText.get(readDevItem(KEY)) ?? modesByText.get(readDevItem(OLDER_KEY)) ?? 'ON';
  setDivIdCopyMode(mode);
  return mode;
}

export function setDivIdCopyMode(mode: DivIdCopyMode): void {
  globalThis.divIdCopyMode = mode;
  writeDevItem(KEY, mode);
}
