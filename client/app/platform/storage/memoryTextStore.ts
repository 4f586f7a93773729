import type { TextStore } from './textStore';

const texts = new Map<string, string>();

/** A text store in memory: its texts are lost when the process ends or the page closes. */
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
