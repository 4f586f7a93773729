import type { DocumentFiles } from './files';

/** A browser has no document folder. */
export const documentFiles: DocumentFiles = {
  write: () => {},
  read: () => null,
  remove: () => {},
};
