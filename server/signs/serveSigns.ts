import { join } from 'node:path';
import { Refusal } from '../Refusal';
import { getFileSize, type ServeFile, sendFile, toFilePath } from '../serveFolder';
import { findDrawing } from './findDrawing';
import { createKeeper } from './keepDrawings';

const seconds = { day: 86_400, hour: 3600 };

/**
 * The bucket of sign videos. A file in the data folder's `bucket` is served as it is: that is how filmed signs come in.
 * Everything else that the course names is drawn when it is first asked for.
 */
export function createSignServing(dataFolder: string, lettersPerSecond = 2): ServeFile {
  const filmed = join(dataFolder, 'bucket');
  const keep = createKeeper(join(dataFolder, 'drawn-signs'));

  return async (address, request, response) => {
    const path = toFilePath(filmed, address);
    if ((await getFileSize(path)) !== null) {
      return sendFile(path, request, response, `public, max-age=${seconds.day}`);
    }
    const drawing = findDrawing(decodeURIComponent(address), lettersPerSecond);
    if (!drawing) throw new Refusal(404, 'The course has no such sign');
    // Not for long, because a filmed sign can take its place
    await sendFile(await keep(drawing), request, response, `public, max-age=${seconds.hour}`);
  };
}
