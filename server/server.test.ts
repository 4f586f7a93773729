import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { AddressInfo, Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type HttpError, type HttpRequest, request } from '@/platform/http';
import { createApi } from './api';
import { createAppServer } from './createAppServer';
import { type Database, openDatabase } from './openDatabase';
import { createWebAppServing } from './serveFolder';
import { describeProcess } from './takeFolder';

let folder: string;
let database: Database;
let server: Server;
let root: string;
const mails: { to: string; text: string }[] = [];

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'server-test-'));
  writeFileSync(join(folder, 'index.html'), '<title>The app</title>');
  database = openDatabase(folder);
  const api = createApi(database, async (to, _subject, text) => void mails.push({ to, text }), folder);
  const serveFolder = createWebAppServing(folder);
  const http = createAppServer(api, serveFolder, serveFolder);
  server = http;
  await new Promise<void>((listening) => http.listen(0, '127.0.0.1', listening));
  root = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
  mails.length = 0;
});
afterEach(() => {
  server.close();
  database.close();
  rmSync(folder, { recursive: true });
});

const post = (path: string, body: unknown = {}, token?: string) =>
  request(root + path, { method: 'POST', body, headers: token ? { 'x-auth': token } : {} });
const get = (path: string, token = '') => request(root + path, { headers: { 'x-auth': token } });
const statusOf = (sent: Promise<unknown>) =>
  sent.then(
    () => 200,
    (error: HttpError) => error.status,
  );

async function createAccount(email: string): Promise<string> {
  const reply = (await post('/api/logInWithoutAuthCode', { email, firstName: 'Ada' })) as {
    tokens: { token: string }[];
  };
  return reply.tokens[0]!.token;
}

describe('accounts', () => {
  test('a new address logs in by the mailed code, once, and has an account from then on', async () => {
    expect(await post('/api/searchForUser', { email: 'ada@example.org' })).toEqual({ foundUser: 'NO' });
    expect(await post('/api/sendAuthCode', { email: 'Ada@Example.org' })).toBe('Success');
    const authCode = mails[0]!.text.match(/\d{4}/)![0];
    const wrong = authCode === '0000' ? '1111' : '0000';
    const logIn = (code: string) =>
      post('/api/logInWithAuthCode', { email: 'ada@example.org', authCode: code });
    expect(await logIn(wrong)).toBe('INCORRECT-AUTH-CODE');
    const { tokens } = (await logIn(authCode)) as { tokens: { token: string }[] };
    expect(await get('/api/mobile/getUserInfo', tokens[0]!.token)).toMatchObject({
      email: 'ada@example.org',
    });
    expect(await logIn(authCode)).toBe('NO-AUTH-CODE-TO-MATCH');
    expect(await post('/api/logInWithoutAuthCode', { email: 'ada@example.org' })).toBe('ALREADY-A-USER');
  });

  test('a code can not be guessed: five tries, and a dozen codes an hour', async () => {
    const email = 'ada@example.org';
    await post('/api/sendAuthCode', { email });
    const authCode = mails[0]!.text.match(/\d{4}/)![0];
    for (let guess = 0; guess < 5; guess++) {
      await post('/api/logInWithAuthCode', { email, authCode: 'xxxx' });
    }
    expect(await post('/api/logInWithAuthCode', { email, authCode })).toBe('NO-AUTH-CODE-TO-MATCH');
    for (let code = 1; code < 12; code++) await post('/api/sendAuthCode', { email });
    expect(await statusOf(post('/api/sendAuthCode', { email }))).toBe(429);
  });

  test('a log-out revokes the token, a deletion removes everything', async () => {
    const token = await createAccount('ada@example.org');
    await request(`${root}/users/me/token`, { method: 'DELETE', headers: { 'x-auth': token } });
    expect(await statusOf(get('/api/mobile/getUserInfo', token))).toBe(401);

    const second = await createAccount('bob@example.org');
    await post(
      '/api/mobile/updateObjects',
      { objectsToStore: [{ id: 'LUH_hello', objectType: 'LanguageUnitHistory', luId: 'hello' }] },
      second,
    );
    expect(await post('/api/deleteAccount', {}, second)).toBe('Success');
    expect(database.all('SELECT * FROM objects')).toEqual([]);
    expect(await statusOf(get('/api/mobile/getUserObjects', second))).toBe(401);
  });
});

describe('progress', () => {
  const completions = (...days: number[]) => ({
    id: 'StatsObj',
    objectType: 'Stats',
    lessonCompletionHistoriesById: {
      first: { completions: days.map((day) => ({ when: `2026-01-0${day}T12:00:00.000Z`, score0to1: 1 })) },
    },
  });

  test('two devices that know different things both reach the server, and each user sees only their own', async () => {
    const token = await createAccount('ada@example.org');
    await post('/api/mobile/updateObjects', { objectsToStore: [completions(1, 3)] }, token);
    await post('/api/mobile/updateObjects', { objectsToStore: [completions(2)] }, token);
    const { statsObject } = (await get('/api/mobile/getUserObjects', token)) as {
      statsObject: ReturnType<typeof completions>;
    };
    expect(statsObject.lessonCompletionHistoriesById.first.completions).toHaveLength(3);
    const stranger = await createAccount('bob@example.org');
    expect(await get('/api/mobile/getUserObjects', stranger)).toMatchObject({ statsObject: null });
  });

  test('the backup keeps completions by day and gives each once', async () => {
    const token = await createAccount('ada@example.org');
    const upload = { statsObj: completions(1, 2) };
    expect(await post('/api/userDaysBackup/addDataFromStatsObj', upload, token)).toEqual({ addedCount: 2 });
    expect(await post('/api/userDaysBackup/addDataFromStatsObj', upload, token)).toEqual({ addedCount: 0 });
    const backup = await post('/api/userDaysBackup/getUserDaysBackup', {}, token);
    expect(backup).toMatchObject({
      userDaysBackup: { days: [{ lessonCompletions: [{ lessonId: 'first' }] }, {}] },
    });
  });

  test('a push with one bad object stores nothing of it', async () => {
    const token = await createAccount('ada@example.org');
    const push = (...objectsToStore: object[]) =>
      post('/api/mobile/updateObjects', { objectsToStore }, token);
    expect(await statusOf(push(completions(1), { id: 'somethingElse' }))).toBe(400);
    expect(await get('/api/mobile/getUserObjects', token)).toMatchObject({ statsObject: null });
    await push(completions(1));
    expect(await statusOf(push({ ...completions(1), lessonCompletionHistoriesById: 'broken' }))).toBe(400);
    expect(await get('/api/mobile/getUserObjects', token)).toMatchObject({ statsObject: completions(1) });
  });
});

test('a private collection is seen by its owner alone, and an older copy never replaces a newer one', async () => {
  const [ada, bob] = [await createAccount('ada@example.org'), await createAccount('bob@example.org')];
  const save = (token: string, fields: object) =>
    post(
      '/api/createOrUpdateCollection',
      { collection: { id: 'animals', title: 'Animals', idArr: ['Cat'], isPublic: false, ...fields } },
      token,
    );
  await save(ada, { lastUpdateMs: 5 });
  await save(ada, { lastUpdateMs: 4, title: 'Older' });
  expect(await post('/api/fetchCollectionsForUser', {}, ada)).toMatchObject({
    myCollections: [{ title: 'Animals' }],
  });
  expect(await post('/api/fetchCollection', { slug: 'animals' })).toEqual({});
  expect(await statusOf(save(bob, { lastUpdateMs: 9, isPublic: true }))).toBe(403);

  await save(ada, { lastUpdateMs: 6, isPublic: true });
  await post('/api/favouriteOrUnfavouriteCollection', { slug: 'animals', setToFavourite: 1 }, bob);
  expect(await post('/api/fetchCollectionsForUser', {}, bob)).toMatchObject({
    subscribedCollections: [{ id: 'animals' }],
    subscribedCollectionSlugs: ['animals'],
  });
  expect(await get('/api/collectionSearch?queryStr=NIMA')).toMatchObject({
    collections: [{ slug: 'animals' }],
  });
  expect(await get('/api/collectionSearch?queryStr=%25%25%25%25')).toEqual({ collections: [] });
});

test.each<[string, HttpRequest, number]>([
  ['/api/mobile/getUserInfo', {}, 401],
  ['/api/unknown', {}, 404],
  ['/api/searchForUser', { method: 'POST', body: { email: 'no address' } }, 400],
  ['/api/searchForUser', { method: 'POST', body: ['a list'] }, 400],
  ['/..%2F..%2Fetc%2Fpasswd', {}, 404],
  ['/%E0%A4%A', {}, 400],
  ['/api/searchForUser', { method: 'POST', body: { email: '\ud800@example.org' } }, 400],
  ['/missing.js', {}, 404],
])('%s %j is refused with %i and a short reason', async (path, options, status) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(await statusOf(request(root + path, options))).toBe(status);
  const response = await fetch(root + path, { method: options.method, body: JSON.stringify(options.body) });
  expect(await response.text()).toMatch(/^\{"error":"[^"]{5,90}"\}$/);
});

test('pages of the app, ranges of files and the legal pages are served', async () => {
  expect(await get('/page/HomePage')).toContain('The app');
  expect(await get('/privacy-policy')).toContain('Delete account');
  const part = await fetch(`${root}/index.html`, { headers: { range: 'bytes=7-13' } });
  expect([part.status, await part.text()]).toEqual([206, 'The app']);
});

test('a server that was killed while it stored something leaves what was confirmed, and no more', () => {
  const [running, killed] = [join(folder, 'running'), join(folder, 'killed')];
  const first = openDatabase(running);
  // More than SQLite holds in memory
  for (let log = 0; log < 100; log++) {
    first.run("INSERT INTO logs VALUES (NULL, 'now', NULL, NULL, ?)", 'confirmed'.repeat(9000));
  }
  first.transaction(() => {
    first.run('UPDATE logs SET text = upper(text)');
    cpSync(running, killed, { recursive: true });
  });
  first.close();
  // By now, the id of the killed server belongs to another process
  writeFileSync(join(killed, 'server.pid'), `${process.ppid} 1`);
  const second = openDatabase(killed);
  const beginnings = second.all('SELECT DISTINCT substr(text, 1, 9) AS beginning FROM logs');
  expect(beginnings).toEqual([{ beginning: 'confirmed' }]);
  second.close();
});

test('a folder belongs to one server', () => {
  const taken = join(folder, 'taken');
  openDatabase(taken).close();
  writeFileSync(join(taken, 'server.pid'), describeProcess(process.ppid)!);
  expect(() => openDatabase(taken)).toThrow('is using the data folder');
});
