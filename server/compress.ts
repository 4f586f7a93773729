import type { IncomingMessage } from 'node:http';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

/** What is smaller travels as fast as it is. */
const leastLength = 10_000;

const params = {
  [constants.BROTLI_PARAM_QUALITY]: 5,
  // The course names each task twice, far from one another
  [constants.BROTLI_PARAM_LGWIN]: constants.BROTLI_MAX_WINDOW_BITS,
};
const methods = {
  br: (text: string) => promisify(brotliCompress)(text, { params }),
  gzip: (text: string) => promisify(gzip)(text),
};
type Encoding = keyof typeof methods;

export function getIfAccepted(encoding: string, { headers }: IncomingMessage): boolean {
  return String(headers['accept-encoding'] ?? '')
    .split(/[\s,;]+/)
    .includes(encoding);
}

/** After the course has changed, many ask for the same. */
let latest: { text: string; encoding: Encoding; compressed: Promise<Buffer> } | undefined;

/** The text as the client wants it, with the header that tells how that is. */
export async function compress(
  text: string,
  request: IncomingMessage,
): Promise<{ body: string | Buffer; headers: Record<string, string> }> {
  const encoding = (Object.keys(methods) as Encoding[]).find((name) => getIfAccepted(name, request));
  if (!encoding || text.length < leastLength) return { body: text, headers: {} };
  if (latest?.encoding !== encoding || latest.text !== text) {
    latest = { text, encoding, compressed: methods[encoding](text) };
  }
  return { body: await latest.compressed, headers: { 'Content-Encoding': encoding } };
}
