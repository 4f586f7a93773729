import type { JsonFiles } from './jsonFile';

/** Here `require` gives what stands in the file. */
export const jsonFiles: JsonFiles = {
  readNow: (content) => content,
  read: async (content) => content,
};
