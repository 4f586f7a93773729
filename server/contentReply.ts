import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

/**
 * What the app gets at its start. The file `contentReply.json` in the data folder can hold fresh content and
 * overwrites: `contentData`, `transOverwrites`, `settingsOverwrite`, `evalsByKey` with `evalSignaturesByKey`, and
 * `serverPatches`. Content goes out only to apps whose own is older.
 */
export function getContentReply(dataFolder: string, query: URLSearchParams, origin: string) {
  const reply = readReply(join(dataFolder, 'contentReply.json'));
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

let latest: { path: string; changedMs: number; reply: ReturnType<typeof JSON.parse> } | undefined;

/** It holds a whole course, and every start of an app asks for it. */
function readReply(path: string) {
  const changedMs = statSync(path, { throwIfNoEntry: false })?.mtimeMs;
  if (!changedMs) return {};
  if (latest?.path !== path || latest.changedMs !== changedMs) {
    latest = { path, changedMs, reply: JSON.parse(readFileSync(path, 'utf8')) };
  }
  return latest.reply;
}
