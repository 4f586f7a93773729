import type { TextStore } from './textStore';

const texts = new Map<string, string>();

/** Texts that last as long as the process, or until the page is closed. */
export const memoryTextStore: TextStore = {
  get: (key) => texts.get(key) ?? null,
  set: (key, text) => {
    texts.set(key, text);
  },
  remove: (key) => {
    texts.delete(key);
  },
  keys: () => [...texts.keys()],
};
