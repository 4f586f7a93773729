import { getItem, setItem } from './keyValueStore';

const STORAGE_KEY = 'secondaryArrStorage';
const SAVE_WINDOW_MS = 2000;
const SAVE_DELAY_MS = 2100;

export type SecondaryListName =
  | 'DONE_LESSONS'
  | 'STREAK_MS'
  | 'REPORT'
  | 'LESSON-ENTER-START'
  | 'LESSON-ENTER-END'
  | 'LESSON_ERROR'
  | 'ERROR_PAGE'
  | 'WELCOME-PAGE-CODE-DATES';

type Value = string | number | null;
type Lists = Partial<Record<SecondaryListName, Value[]>>;

/** Named lists that outlive crashes: a backup of finished lessons and active days, and a log. */
export class SecondaryStorage {
  obj: Lists = {};
  str = '';
  msNextSave: number | null = null;
  initInited = false;
  isInited = false;
  onInitFunArr: (() => void)[] = [];

  /** Adds a value, if the list doesn't have it. */
  addVal(name: SecondaryListName, value: Value): void {
    if (typeof name !== 'string') throw new Error('setKeyVal !key');
    if (value !== null && typeof value !== 'string' && typeof value !== 'number') {
      reportLocal('!isLegalVal');
      return;
    }
    const list = this.getArr(name);
    if (list.includes(value)) return;
    list.push(value);
    this.scheduleSave();
  }

  getArr(name: SecondaryListName): Value[] {
    if (typeof name !== 'string') throw new Error('ef2aed2');
    this.obj[name] ??= [];
    return this.obj[name];
  }

  getValueCount(name: SecondaryListName): number {
    return this.getArr(name).length;
  }

  getIfValueIsThere(name: SecondaryListName, value: Value): boolean {
    return this.getArr(name).includes(value);
  }

  getAll(): Lists {
    return this.obj;
  }

  /** Schedules one save for a burst of additions. */
  scheduleSave(): void {
    const now = Date.now();
    const wait = (this.msNextSave ?? 0) - now;
    // A longer wait means that the clock was set back
    if (wait > 0 && wait <= SAVE_WINDOW_MS) return;
    this.msNextSave = now + SAVE_WINDOW_MS;
    setTimeout(() => this.save(), SAVE_DELAY_MS);
  }

  /** Saves the lists. Before `init` it does nothing, because it would overwrite the stored lists. */
  save(): void {
    if (!this.isInited) return;
    this.str = JSON.stringify(this.obj);
    try {
      setItem(STORAGE_KEY, this.str);
    } catch (error) {
      reportLocal('secondaryStorage.save', error);
    }
  }

  /** Merges the stored lists with values added since the start, then calls waiting listeners. */
  init(): void {
    if (this.initInited) return;
    this.initInited = true;
    const addedBefore = Object.keys(this.obj).length > 0;
    for (const [name, stored] of Object.entries(this.readStored()) as [SecondaryListName, Value[]][]) {
      this.obj[name] = [...new Set([...stored, ...(this.obj[name] ?? [])])];
    }
    this.isInited = true;
    if (addedBefore) this.scheduleSave();
    for (const callback of this.onInitFunArr) callback();
  }

  private readStored(): Lists {
    const text = getItem(STORAGE_KEY);
    if (!text) return {};
    this.str = text;
    try {
      return Object.fromEntries(Object.entries(JSON.parse(text)).filter(([, list]) => Array.isArray(list)));
    } catch (error) {
      reportLocal('Unreadable secondaryArrStorage', error);
      return {};
    }
  }

  addInitListener(callback: () => void): void {
    if (this.isInited) callback();
    else this.onInitFunArr.push(callback);
  }

  /** Clears the lists at a log-out. Listeners of `init` are called again by the next `init`. */
  reset(): void {
    this.obj = {};
    this.initInited = false;
    this.isInited = false;
  }
}

export const secondaryStorage = new SecondaryStorage();
globalThis.secondaryStorage = secondaryStorage;
