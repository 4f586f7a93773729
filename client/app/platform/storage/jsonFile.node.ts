import type { JsonFiles } from './jsonFile';

/** In Node, `require` returns the parsed file. */
export const jsonFiles: JsonFiles = {
  readNow: (content) => content,
  read: async (content) => content,
};
