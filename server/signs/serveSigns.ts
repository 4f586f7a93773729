import { join } from 'node:path';
import { getSender } from '../fairness/getSender';
import { takeTurns } from '../fairness/takeTurns';
import { Refusal } from '../Refusal';
import { decode, findFile, type ServeFile, sendFile, toFilePath } from '../serveFolder';
import { DrawingThread } from './DrawingThread';

/** A corrected sign keeps its address. So browsers ask each time whether what they have is still the same. */
const cacheControl = 'no-cache';
/** There are endless ways to write the address of one drawing. These are more than the course has, and fit into memory. */
const limits = { addressLength: 200, knownAddresses: 30_000 };
/** Beside a story that takes a minute, others get their signs. More would need more memory. */
const atOnce = { forSender: 1, forAll: 2 };

/**
 * The bucket of sign videos. A file in the data folder's `bucket` is served as it is: that is how filmed signs come in.
 * Everything else that the course names is drawn when it is first asked for, or before.
 */
export function createSignServing(dataFolder: string): { serveSign: ServeFile; thread: DrawingThread } {
  const filmed = join(dataFolder, 'bucket');
  const thread = new DrawingThread(join(dataFolder, 'drawn-signs'));
  const [takeFinding, takeDrawing] = [takeTurns(atOnce), takeTurns(atOnce)];
  /** The files of addresses that were asked for before. */
  const drawn = new Map<string, string>();

  const serveSign: ServeFile = async (address, request, response) => {
    const path = toFilePath(filmed, address);
    if (await findFile(path)) return sendFile(path, request, response, cacheControl);
    const name = decode(address);
    if (name.length > limits.addressLength) throw new Refusal(404, 'The course has no such sign');
    if (!(await findFile(drawn.get(name) ?? ''))) {
      const sender = getSender(request);
      let found = await takeFinding(sender, () => thread.ask('find', name), response);
      if (found && !found.isThere)
        found = await takeDrawing(sender, () => thread.ask('draw', name), response);
      if (response.destroyed) return;
      if (!found) throw new Refusal(404, 'The course has no such sign');
      if (drawn.size >= limits.knownAddresses) drawn.clear();
      drawn.set(name, found.path);
    }
    await sendFile(drawn.get(name)!, request, response, cacheControl);
  };
  return { serveSign, thread };
}
