import type { ServerResponse } from 'node:http';

const MOST_BYTES = 128 * 1024 * 1024;

/** Received request bodies, until they are handled, and responses, until the client has read them. */
const buffered = new Map<ServerResponse, { sender: string; bytes: number }>();
let bytesOfAll = 0;

/**
 * Registers the bytes that a request buffers. If all together exceed the limit, the sender with the most loses its
 * largest connection.
 */
export function limitBufferedBytes(response: ServerResponse, sender: string, bytes: number): void {
  if (response.destroyed) return;
  if (!buffered.has(response)) response.once('close', () => forget(response));
  bytesOfAll += bytes - (buffered.get(response)?.bytes ?? 0);
  buffered.set(response, { sender, bytes });
  if (bytesOfAll > MOST_BYTES) findGreediest().destroy();
}

function forget(response: ServerResponse): void {
  bytesOfAll -= buffered.get(response)!.bytes;
  buffered.delete(response);
}

function findGreediest(): ServerResponse {
  const bytesBySender = new Map<string, number>();
  for (const { sender, bytes } of buffered.values())
    bytesBySender.set(sender, (bytesBySender.get(sender) ?? 0) + bytes);
  const getRank = ({ sender, bytes }: { sender: string; bytes: number }) =>
    bytesBySender.get(sender)! * MOST_BYTES + bytes;
  return [...buffered].reduce((most, other) => (getRank(other[1]) > getRank(most[1]) ? other : most))[0];
}
