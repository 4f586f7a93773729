import { createQuota } from './createQuota';
import { createRateLimits } from './requestLimits/createRateLimits';
import { startTestServer, statusOf, type TestServer } from './testing/startTestServer';

let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => server.close());

const completions = (...days: number[]) => ({
  id: 'StatsObj',
  objectType: 'Stats',
  lessonCompletionHistoriesById: {
    first: { completions: days.map((day) => ({ when: `2026-01-0${day}T12:00:00.000Z`, score0to1: 1 })) },
  },
});

test('pushes of two devices are merged, and each user sees only their own', async () => {
  const token = await server.createAccount('ada@example.org');
  await server.post('/api/mobile/updateObjects', { objectsToStore: [completions(1, 3)] }, token);
  await server.post('/api/mobile/updateObjects', { objectsToStore: [completions(2)] }, token);
  const { statsObject } = (await server.get('/api/mobile/getUserObjects', token)) as {
    statsObject: ReturnType<typeof completions>;
  };
  expect(statsObject.lessonCompletionHistoriesById.first.completions).toHaveLength(3);
  const stranger = await server.createAccount('bob@example.org');
  expect(await server.get('/api/mobile/getUserObjects', stranger)).toMatchObject({ statsObject: null });
});

test('the backup returns each completion once, by day', async () => {
  const token = await server.createAccount('ada@example.org');
  const upload = { statsObj: completions(1, 2) };
  for (const addedCount of [2, 0]) {
    const reply = await server.post('/api/userDaysBackup/addDataFromStatsObj', upload, token);
    expect(reply).toEqual({ addedCount, completionCount: 2 });
  }
  const getBackup = (body: object) => server.post('/api/userDaysBackup/getUserDaysBackup', body, token);
  const all = { userDaysBackup: { days: [{ lessonCompletions: [{ lessonId: 'first' }] }, {}] } };
  expect(await getBackup({})).toMatchObject(all);
  expect(await getBackup({ completionCount: 1 })).toMatchObject(all);
  expect(await getBackup({ completionCount: 2 })).toEqual({ userDaysBackup: { days: [] } });
});

test('a push with one bad object stores nothing of it', async () => {
  const token = await server.createAccount('ada@example.org');
  const push = (...objectsToStore: object[]) =>
    server.post('/api/mobile/updateObjects', { objectsToStore }, token);
  expect(await statusOf(push(completions(1), { id: 'somethingElse' }))).toBe(400);
  expect(await server.get('/api/mobile/getUserObjects', token)).toMatchObject({ statsObject: null });
  await push(completions(1));
  expect(await statusOf(push({ ...completions(1), lessonCompletionHistoriesById: 'broken' }))).toBe(400);
  expect(await server.get('/api/mobile/getUserObjects', token)).toMatchObject({
    statsObject: completions(1),
  });
});

test.each([
  { objectType: 'Stats', numberOfPoints: [5] },
  { objectType: 'LessonHistory', lessonId: 'first', hashCounts: 'x' },
  { objectType: 'LanguageUnitHistory', luId: 'Hello', cc: { toString: 1 } },
  { objectType: 'Stats', ab: JSON.parse('['.repeat(100) + ']'.repeat(100)) },
  { objectType: 'Stats', daysUserVisitedApp: [null] },
  { objectType: 'Stats', daysUserVisitedApp: [1e20] },
  { objectType: 'Stats', pointsOfEarners: [] },
  { objectType: 'Stats', collectionFaves: [] },
  { objectType: 'Stats', repSessionCompletions: [{ whenStarted: null, whenCompleted: null }] },
  { objectType: 'Stats', lessonCompletionHistoriesById: { first: { completions: [{ when: null }] } } },
  { objectType: 'Stats', lessonCompletionHistoriesById: { first: 5 } },
  { objectType: 'Stats', lessonCompletionHistoriesById: [] },
  { objectType: 'LessonHistory', lessonId: 'first', ...Object.fromEntries(Array(1001).fill(1).entries()) },
])('a malformed object is refused, and the stored progress stays: %.200j', async (object) => {
  const token = await server.createAccount('ada@example.org');
  const push = (pushed: object) =>
    statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [pushed] }, token));
  expect([await push(completions(1)), await push(object)]).toEqual([200, 400]);
  expect(await server.get('/api/mobile/getUserObjects', token)).toMatchObject({
    statsObject: completions(1),
  });
});

test('other requests are answered while years of progress are stored', async () => {
  const token = await server.createAccount('ada@example.org');
  const objectsToStore = Array.from({ length: 8000 }, (_, sign) => ({
    objectType: 'LanguageUnitHistory',
    luId: `sign ${sign}`,
  }));
  const countStored = () => Number(server.database.get('SELECT count(*) AS count FROM objects')?.count);
  const stored = server.post('/api/mobile/updateObjects', { objectsToStore }, token);
  const countsMeanwhile = new Set<number>();
  while (countStored() < objectsToStore.length) {
    await server.get('/api/serverStatus');
    countsMeanwhile.add(countStored());
  }
  expect(await stored).toBe('Success');
  expect(countsMeanwhile.size).toBeGreaterThan(2);
});

test('pushes are parsed only shortly before they are stored, because they take much memory', async () => {
  const token = await server.createAccount('ada@example.org');
  const parse = jest.spyOn(JSON, 'parse');
  const objectsToStore = Array.from({ length: 4000 }, (_, sign) => ({
    objectType: 'LanguageUnitHistory',
    luId: `sign ${sign}`,
  }));
  const pushes = Array.from({ length: 10 }, () =>
    server.post('/api/mobile/updateObjects', { objectsToStore }, token),
  );
  await Promise.race(pushes);
  const parsed = parse.mock.calls.filter(([text]) => text.startsWith('{"objectsToStore"'));
  parse.mockRestore();
  await Promise.all(pushes);
  expect(parsed.length).toBeLessThan(5);
});

test('a body with too many values is refused without parsing it', async () => {
  const token = await server.createAccount('ada@example.org');
  const history = { objectType: 'LessonHistory', lessonId: 'first', hashCounts: Array(250_000).fill(0) };
  expect(await statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [history] }, token))).toBe(
    413,
  );
});

test('an account has a quota, and an object a largest size', async () => {
  const token = await server.createAccount('ada@example.org');
  server.database.run('UPDATE tokens SET isOwner = 1');
  const push = (...keys: string[]) => {
    const hashCounts = Object.fromEntries(keys.map((key) => [key.repeat(600_000), 1]));
    const lesson = { objectType: 'LessonHistory', lessonId: 'first', hashCounts };
    return statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [lesson] }, token));
  };
  expect([await push('a', 'b'), await push('c', 'd')]).toEqual([200, 413]);
  const { database } = server;
  // Almost the whole quota
  database.run("UPDATE overviews SET json = json_set(json, '$.size', 19500000)");
  expect(await push('c')).toBe(413);
});

test('stored bytes are limited by sender, over all accounts', async () => {
  const token = await server.createAccount('ada@example.org');
  const { database } = server;
  const user = {
    id: String(database.get('SELECT id FROM users')!.id),
    email: 'ada@example.org',
    isOwner: false,
  };
  const limits = createRateLimits();
  const storeWithinQuota = createQuota(database, limits);
  const store = (slug: string, sender: string) =>
    storeWithinQuota(user, sender, () =>
      database.run('INSERT INTO favourites VALUES (?, ?, 1)', user.id, slug),
    );
  limits.consume('bytes stored', { sender: '192.0.2.1' }, 299_999_999);
  expect(() => store('first', '192.0.2.1')).toThrow('Too many bytes stored');
  store('second', '198.51.100.7');
  expect(await server.post('/api/fetchCollectionsForUser', {}, token)).toMatchObject({
    subscribedCollectionSlugs: ['second'],
  });
});

test('a small request stores little: the rest of very many finished lessons is stored with the next one', async () => {
  const token = await server.createAccount('ada@example.org');
  const backUp = (lessonId: string, count = 10_000) => {
    const completions = Array.from({ length: count }, (_, index) => ({ when: index + 1 }));
    const statsObj = { lessonCompletionHistoriesById: { [lessonId]: { completions } } };
    return server.post('/api/userDaysBackup/addDataFromStatsObj', { statsObj }, token);
  };
  expect(await backUp('first')).toEqual({ addedCount: 8000, completionCount: 8000 });
  expect(await backUp('first')).toEqual({ addedCount: 2000, completionCount: 10_000 });
  expect(await statusOf(backUp('x'.repeat(101)))).toBe(400);
  expect(await statusOf(backUp('first', 100_000))).toBe(400);
});
