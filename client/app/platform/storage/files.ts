import { File, Paths } from 'expo-file-system';

/** Text files in the app's document folder, by name. Without such a folder, writes do nothing and reads return null. */
export interface DocumentFiles {
  /** Replaces the whole file. Throws if the disk is full. */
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
