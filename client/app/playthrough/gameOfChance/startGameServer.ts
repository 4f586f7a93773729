import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createApi } from '../../../../server/api';
import { createAppServer } from '../../../../server/createAppServer';
import { openDatabase } from '../../../../server/openDatabase';
import { createWebAppServing } from '../../../../server/serveFolder';

export interface GameServer {
  root: string;
  /** Gives the token of a new log-in of the account. */
  logIn(email: string): Promise<string>;
  revoke(token: string): Promise<unknown>;
  loseProgress(): void;
  close(): Promise<void>;
}

/** The real local server, with a database of its own. */
export async function startGameServer(): Promise<GameServer> {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  const database = openDatabase(folder);
  const codes = new Map<string, string>();
  const api = createApi(
    database,
    async (to, _subject, text) => void codes.set(to, text.match(/\d{4}/)![0]),
    folder,
  );
  const serveFolder = createWebAppServing(folder);
  const server = createAppServer(api, serveFolder, serveFolder);
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const post = async (path: string, body: object) => {
    const reply = await fetch(root + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    return reply.json();
  };
  return {
    root,
    async logIn(email) {
      await post('/api/sendAuthCode', { email });
      const { tokens } = await post('/api/logInWithAuthCode', { email, authCode: codes.get(email) });
      return tokens.at(-1).token;
    },
    revoke: (token) => fetch(`${root}/users/me/token`, { method: 'DELETE', headers: { 'x-auth': token } }),
    loseProgress: () => database.run('DELETE FROM objects'),
    async close() {
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
      database.close();
      rmSync(folder, { recursive: true });
    },
  };
}
