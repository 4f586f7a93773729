import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * What the app gets at its start. The file `contentReply.json` in the data folder can hold fresh content and
 * overwrites: `contentData`, `transOverwrites`, `settingsOverwrite`, `evalsByKey` with `evalSignaturesByKey`, and
 * `serverPatches`. Content goes out only to apps whose own is older.
 */
export function getContentReply(dataFolder: string, query: URLSearchParams, origin: string) {
  const file = join(dataFolder, 'contentReply.json');
  const reply = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const isFresh =
    reply.contentData && Number(reply.contentData.msUpdate) > Number(query.get('msUpdate') ?? 0);
  const { contentData, ...overwrites } = reply;
  return {
    ...overwrites,
    // The app takes fresh content and patches into use only with this field, be it empty
    ...((isFresh || reply.serverPatches) && { evalsByKey: reply.evalsByKey ?? {} }),
    ...(isFresh && { contentData }),
    settingsOverwrite: { bucketRoot: `${origin}/bucket`, ...reply.settingsOverwrite },
  };
}
