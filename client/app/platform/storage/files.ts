import { File, Paths } from 'expo-file-system';

/** Texts in the app's own document folder, by file name. A platform without one keeps nothing and finds nothing. */
export interface DocumentFiles {
  /** Replaces the whole file. A full disk throws. */
  write(name: string, text: string): void;
  read(name: string): string | null;
  remove(name: string): void;
}

export const documentFiles: DocumentFiles = {
  write: (name, text) => new File(Paths.document, name).write(text),
  read: (name) => {
    const file = new File(Paths.document, name);
    return file.exists ? file.textSync() : null;
  },
  remove: (name) => {
    const file = new File(Paths.document, name);
    if (file.exists) file.delete();
  },
};
