import { join } from 'node:path';
import { type ServeFile, sendFile, toFilePath } from '../serveFolder';

/** The bucket of sign videos: a file in the data folder's `bucket` is served as it is. */
export function createSignServing(dataFolder: string): ServeFile {
  const folder = join(dataFolder, 'bucket');
  return (address, request, response) =>
    sendFile(toFilePath(folder, address), request, response, 'public, max-age=86400');
}
