import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { readTables } from '@/state/content/data/builtInContent';
import { Refusal } from '../Refusal';
import { DrawingThread } from './DrawingThread';
import { createKeeper } from './keepDrawings';
import { findIllustration } from './pictures/drawIllustration';
import { createSignServing } from './serveSigns';

let folder: string;
let server: Server;
let signServing: ReturnType<typeof createSignServing>;
const { LUs } = readTables();
const videoOf = (luId: 'A' | 'Yes') => encodeURIComponent(LUs[luId]!.videoId!);

beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'signs-test-'));
  signServing = createSignServing(folder);
  server = createServer((request, response) =>
    signServing
      .serveSign(request.url!.slice(1), request, response)
      .catch((error: unknown) => response.writeHead(error instanceof Refusal ? error.status : 500).end()),
  );
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
});
afterAll(() => {
  server.close();
  signServing.thread.end();
  rmSync(folder, { recursive: true });
});

async function get(address: string, headers: Partial<Record<string, string>> = {}) {
  const { port } = server.address() as AddressInfo;
  const response = await fetch(`http://127.0.0.1:${port}/${address}`, { headers: headers as HeadersInit });
  return {
    status: response.status,
    type: response.headers.get('content-type'),
    tag: response.headers.get('etag')!,
    file: Buffer.from(await response.arrayBuffer()),
  };
}

test('phones that ask for the same new sign at once get the same whole file, which is made once', async () => {
  const address = `signs/medium-size/mp4-videos/${videoOf('A')}.mp4`;
  const [first, second] = await Promise.all([get(address), get(address)]);
  expect(first).toMatchObject({ status: 200, type: 'video/mp4' });
  expect(first.file.equals(second.file)).toBe(true);
  expect(first.file.length).toBeLessThan(60_000);
  expect(readdirSync(join(folder, 'drawn-signs'))).toHaveLength(1);
});

test('a server that starts again finds what it has drawn', async () => {
  const address = `signs/medium-size/mp4-videos/${LUs['A']!.videoId}.mp4`;
  const restarted = new DrawingThread(join(folder, 'drawn-signs'));
  const found = await restarted.ask('find', address);
  restarted.end();
  expect(found).toMatchObject({ isThere: true });
});

test('a filmed sign is served in place of the drawn one, also to who has that or a part of it', async () => {
  const address = `signs/medium-size/jpg-images/${videoOf('Yes')}.jpg`;
  const drawn = await get(address);
  expect(await get(address, { 'if-none-match': drawn.tag })).toMatchObject({ status: 304 });
  mkdirSync(join(folder, 'bucket/signs/medium-size/jpg-images'), { recursive: true });
  writeFileSync(join(folder, 'bucket', decodeURIComponent(address)), 'filmed');
  expect(drawn).toMatchObject({ status: 200, type: 'image/webp' });
  for (const headers of [{ 'if-none-match': drawn.tag }, { range: 'bytes=1-', 'if-range': drawn.tag }])
    expect((await get(address, headers)).file.toString()).toBe('filmed');
});

test.each([
  ['a sign that the course lacks', 'signs/medium-size/mp4-videos/ASL_0001%5B9m9s%5D.mp4'],
  ['a name that every object has', 'signs/medium-size/mp4-videos/constructor.mp4'],
  ['an unknown conversation', 'full-conversations/ASL_0001[2s].mp4'],
  ['a meaning without a picture', 'lu-illustrations/png-images/constructor.png'],
  [
    'one of the endless addresses of a sign',
    `signs${'1'.repeat(200)}/medium-size/jpg-images/${videoOf('A')}.jpg`,
  ],
  ['another folder', 'signs/medium-size/mp4-videos/..%2F..%2F..%2F..%2Fapp.db'],
])('%s is not found', async (_, address) => {
  expect(await get(address)).toMatchObject({ status: 404 });
});

test('a drawing that fails leaves nothing behind, and the next request tries again', async () => {
  const kept = join(folder, 'kept');
  const { keep } = createKeeper(kept, 'plain');
  const make = jest.fn(async () => Buffer.from('whole')).mockRejectedValueOnce(new Error('broken'));
  const drawing = { ending: '.mp4', shows: 'a sign', make } as const;
  await expect(keep(drawing)).rejects.toThrow('broken');
  expect(await keep(drawing)).toMatch(/\.mp4$/);
  expect(readdirSync(kept)).toHaveLength(1);
});

test('drawings that nobody has asked for in a month go', async () => {
  const kept = join(folder, 'long-kept');
  const { keep, removeOld } = createKeeper(kept, 'plain');
  const make = async () => Buffer.from('drawn');
  const paths: string[] = [];
  for (const shows of ['old', 'read', 'new']) paths.push(await keep({ ending: '.mp4', shows, make }));
  utimesSync(paths[0]!, 1, 1);
  utimesSync(paths[1]!, new Date(), 1);
  await removeOld();
  expect(paths.map((path) => existsSync(path))).toEqual([false, true, true]);
});

test('every picture that the course names can be drawn', () => {
  const conceptIds = Object.values(LUs).flatMap(({ conceptId }) => conceptId ?? []);
  expect(conceptIds.length).toBeGreaterThan(50);
  expect(conceptIds.filter((conceptId) => !findIllustration(conceptId))).toEqual([]);
});
