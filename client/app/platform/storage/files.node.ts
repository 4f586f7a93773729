import type { DocumentFiles } from './files';

const texts = new Map<string, string>();

/** Keeps files in memory. */
export const documentFiles: DocumentFiles = {
  write: (name, text) => {
    texts.set(name, text);
  },
  read: (name) => texts.get(name) ?? null,
  remove: (name) => {
    texts.delete(name);
  },
};
