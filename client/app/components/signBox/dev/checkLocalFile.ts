import { FileSystem, type SignFileSystem } from '@/platform/storage/signFiles';
import { getErrorText } from '@/state/logging/getErrorText';

export interface FileCheck {
  /** Null if there was no path to check. */
  found: boolean | null;
  /** The file API that found the answer. */
  method: string | null;
  triedPath: string;
  /** The result of each file API, in order of the attempts. */
  details: string[];
}

type Files = Partial<SignFileSystem>;
type Found = Pick<FileCheck, 'found' | 'method'> & { triedPath?: string };
/** Checks with one file API and adds to `details`. Returning a result ends the search. */
type Way = (
  path: string,
  files: Files,
  note: (detail: string) => void,
) => Promise<Found | null> | Found | null;

/** Checks for a file with every file API of the device, to show developers which of them are wrong. Never throws. */
export async function checkLocalFile(path: string, files: Files = FileSystem): Promise<FileCheck> {
  if (!path) return { found: null, method: null, triedPath: path, details: ['no path provided'] };
  const details: string[] = [];
  for (const [name, way] of ways) {
    try {
      const answer = await way(path, files, (detail) => details.push(detail));
      if (answer) return { triedPath: path, ...answer, details };
    } catch (error) {
      details.push(`${name} → threw: ${getErrorText(error)}`);
    }
  }
  return { found: false, method: null, triedPath: path, details };
}

const ways: [name: string, way: Way][] = [
  ['fileFromPath', askForFile],
  ['getInfoAsync(raw)', askForInfo],
  ['getInfoAsync(encoded)', askForInfoOfEncodedPath],
  ['dirListing', lookIntoFolder],
  ['readDirAsync', readFolder],
];

function askForFile(path: string, files: Files, note: (detail: string) => void): Found | null {
  if (!files.fileFromPath) {
    note('fileFromPath → not available');
    return null;
  }
  const file = files.fileFromPath(path);
  note(`fileFromPath → ${file ? file.exists : 'returned null'}`);
  return file && { found: file.exists, method: 'fileFromPath' };
}

async function askForInfo(path: string, files: Files, note: (detail: string) => void): Promise<Found | null> {
  if (!files.getInfoAsync) {
    note('getInfoAsync → not available');
    return null;
  }
  const exists = Boolean((await files.getInfoAsync(path))?.exists);
  note(`getInfoAsync(raw) → ${exists}`);
  return exists ? { found: true, method: 'getInfoAsync-raw' } : null;
}

async function askForInfoOfEncodedPath(
  path: string,
  files: Files,
  note: (detail: string) => void,
): Promise<Found | null> {
  const encoded = encodeURI(path);
  if (!files.getInfoAsync || encoded === path) return null;
  const exists = Boolean((await files.getInfoAsync(encoded))?.exists);
  note(`getInfoAsync(encoded) → ${exists}`);
  return exists ? { found: true, method: 'getInfoAsync-encoded', triedPath: encoded } : null;
}

/** Returns the folder and name of a file below the document folder. */
function splitPath(path: string, { documentDirectory }: Files): [folder: string, name: string] | null {
  if (!documentDirectory || !path.startsWith(documentDirectory)) return null;
  const end = path.lastIndexOf('/');
  return [path.slice(0, end), path.slice(end + 1)];
}

function lookIntoFolder(path: string, files: Files, note: (detail: string) => void): Found | null {
  const parts = splitPath(path, files);
  if (!parts || !files.directoryFromPath) return null;
  const [folder, fileName] = parts;
  const directory = files.directoryFromPath(`${folder}/`);
  if (!directory) {
    note('dirList → directoryFromPath returned null');
    return null;
  }
  try {
    const names = directory.list().map((entry) => entry.name ?? String(entry));
    const spellings = [
      ['dirList', '', () => fileName],
      ['dirList-decoded', 'decoded ', () => decodeURIComponent(fileName)],
      ['dirList-encoded', 'encoded ', () => encodeURIComponent(fileName)],
    ] as const;
    for (const [method, word, spell] of spellings) {
      const name = spell();
      if (!names.includes(name)) continue;
      note(`dirList → found ${word}'${name}'`);
      return { found: true, method, triedPath: `${folder}/${name}` };
    }
    note(`dirList → not found among ${names.length} files`);
  } catch (error) {
    note(`dirList → list() threw: ${getErrorText(error)}`);
  }
  return null;
}

async function readFolder(path: string, files: Files, note: (detail: string) => void): Promise<Found | null> {
  const parts = splitPath(path, files);
  if (!parts || !files.readDirectoryAsync) return null;
  const [folder, fileName] = parts;
  const names = await files.readDirectoryAsync(folder);
  if (!names.includes(fileName)) {
    note(`readDirAsync → not found among ${names.length} files`);
    return null;
  }
  note(`readDirAsync → found '${fileName}'`);
  return { found: true, method: 'readDirAsync' };
}
