type Observer = (idOrKey: string) => void;

const KEPT_KEYS = 10;

/** Used for keys that are set before any section was entered. */
const NO_SECTION = '()';

/**
 * Traces long or fragile functions for error reports: which sections are running, which have ended, and the last keys.
 * A key is usually an emoji that marks a place in the code.
 */
export const trackObj = {
  onIn: undefined as Observer | undefined,
  onOut: undefined as Observer | undefined,
  onIncr: undefined as Observer | undefined,
  onKey: undefined as Observer | undefined,
  onKey2: undefined as Observer | undefined,
  onKey3: undefined as Observer | undefined,
  onKey4: undefined as Observer | undefined,

  increments: new Map<string, number | null>(),
  keyById: new Map<string, string>(),
  keyById2: new Map<string, string>(),
  keyById3: new Map<string, string>(),
  keyById4: new Map<string, string>(),
  /** Running sections, in the order in which they were entered. */
  activeSet: new Set<string>(),
  /** Ended sections, the latest last. */
  leftSet: new Set<string>(),
  lastId: null as string | null,

  /** Marks the start of a section. */
  IN(id: string): void {
    trackObj.onIn?.(id);
    trackObj.activeSet.add(id);
    trackObj.increments.set(id, null);
    trackObj.lastId = id;
  },

  /** Marks the end of a section. The key tells at which of its exits. */
  OUT(id: string, key?: string): void {
    trackObj.onOut?.(id);
    if (key) trackObj.KEY(key, id);
    trackObj.activeSet.delete(id);
    trackObj.leftSet.delete(id);
    trackObj.leftSet.add(id);
  },

  /** Counts how often a section was reached. */
  INCR(id: string): void {
    trackObj.onIncr?.(id);
    trackObj.increments.set(id, (trackObj.increments.get(id) ?? 0) + 1);
    trackObj.lastId = id;
  },

  /** Sets the key of a section, by default of the latest one. */
  KEY(key: string, id?: string): void {
    trackObj.onKey?.(key);
    trackObj.keyById.set(targetOf(id), key);
    lastKeys.unshift(key);
    lastKeys.length = Math.min(lastKeys.length, KEPT_KEYS);
  },

  KEY2(key: string, id?: string): void {
    trackObj.onKey2?.(key);
    trackObj.keyById2.set(targetOf(id), key);
  },

  KEY3(key: string, id?: string): void {
    trackObj.onKey3?.(key);
    trackObj.keyById3.set(targetOf(id), key);
  },

  KEY4(key: string, id?: string): void {
    trackObj.onKey4?.(key);
    trackObj.keyById4.set(targetOf(id), key);
  },

  getActiveStrings(): string {
    const { keyById, keyById2, keyById3, keyById4 } = trackObj;
    return [...trackObj.activeSet]
      .reverse()
      .map((id) => {
        const keys = [keyById, keyById2, keyById3, keyById4].map((slot) => slot.get(id)).filter((key) => key);
        return `${id}${passesOf(id)}${keys.map((key) => (key!.length <= 2 ? key : `[${key}]`)).join('')} `;
      })
      .join('');
  },

  getPastStrings(): string {
    return [...trackObj.leftSet]
      .filter((id) => !trackObj.activeSet.has(id))
      .map((id) => {
        const key = trackObj.keyById.get(id);
        return `${id}${passesOf(id)}${key ? `[${key}]` : ''} `;
      })
      .join('');
  },

  getLastKeys(): string {
    return lastKeys
      .filter((key) => key)
      .map((key) => (key.length === 1 ? key : `${key} `))
      .join('');
  },
};

const lastKeys: string[] = [];

function targetOf(id?: string): string {
  return id || trackObj.lastId || NO_SECTION;
}

function passesOf(id: string): string {
  const passes = trackObj.increments.get(id);
  return passes ? `(${passes})` : '';
}

globalThis.trackObj = trackObj;
