import type { TextStore } from './textStore';

const texts = new Map<string, string>();

/** Outside a device, texts last as long as the process. */
export const textStore: TextStore = {
  get: (key) => texts.get(key) ?? null,
  set: (key, text) => {
    texts.set(key, text);
  },
  remove: (key) => {
    texts.delete(key);
  },
  keys: () => [...texts.keys()],
};
