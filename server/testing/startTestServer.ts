import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type HttpError, request } from '@/platform/outside/http';
import { createApi } from '../api';
import { createAppServer } from '../createAppServer';
import { openDatabase } from '../database/openDatabase';
import { createWebAppServing } from '../serveFolder';

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

/** Starts the real server for a test, with a temporary data folder, which also holds its web app. */
export async function startTestServer() {
  const folder = mkdtempSync(join(tmpdir(), 'server-test-'));
  const mails: { to: string; text: string }[] = [];
  const open = () => {
    const database = openDatabase(folder);
    const api = createApi(database, async (to, _subject, text) => void mails.push({ to, text }), folder);
    return { database, api };
  };
  let running = open();
  const serveFolder = createWebAppServing(folder);
  const server = createAppServer(
    {
      has: (method, path) => running.api.has(method, path),
      answer: (...call) => running.api.answer(...call),
    },
    serveFolder,
    serveFolder,
  );
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  /** `sender`: the client's IP address, as a proxy would pass it on. */
  const post = (path: string, body: unknown = {}, token = '', sender = '') =>
    request(root + path, { method: 'POST', body, headers: { 'x-auth': token, 'x-forwarded-for': sender } });
  return {
    root,
    folder,
    post,
    get: (path: string, token = '') => request(root + path, { headers: { 'x-auth': token } }),
    /** Creates an account without a code, and returns its token. */
    createAccount: async (email: string) => readToken(await post('/api/logInWithoutAuthCode', { email })),
    mails,
    getCode: (email: string) => mails.findLast(({ to }) => to === email)!.text.match(/\d{4}/)![0],
    get database() {
      return running.database;
    },
    /** Restarts the server. `meanwhile` runs while it is stopped. */
    restart(meanwhile = () => {}): void {
      running.database.close();
      meanwhile();
      running = open();
    },
    async close(): Promise<void> {
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
      running.database.close();
      rmSync(folder, { recursive: true });
    },
  };
}

/** Returns the token from the reply to a log-in. */
export const readToken = (reply: unknown): string =>
  (reply as { tokens: { token: string }[] }).tokens[0]!.token;

export const statusOf = (sent: Promise<unknown>): Promise<number | undefined> =>
  sent.then(
    () => 200,
    (error: HttpError) => error.status,
  );

/** Deletes the database and its backups. */
export function removeDatabase(folder: string): void {
  const names = readdirSync(folder).filter((name) => /^(app\.db|copies)/.test(name));
  for (const name of names) rmSync(join(folder, name), { recursive: true });
}
