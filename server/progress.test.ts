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

test('two devices that know different things both reach the server, and each user sees only their own', async () => {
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

test('the backup keeps completions by day and gives each once', async () => {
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
])(
  'whoever begins an account for somebody else stores nothing on which its app would fail: %j',
  async (object) => {
    const token = await server.createAccount('ada@example.org');
    expect(
      await statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [object] }, token)),
    ).toBe(400);
  },
);

test('others get their answers while somebody stores years of progress', async () => {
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

test('what was made to keep the server busy for seconds is refused unread', async () => {
  const token = await server.createAccount('ada@example.org');
  const history = { objectType: 'LessonHistory', lessonId: 'first', hashCounts: Array(250_000).fill(0) };
  expect(await statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [history] }, token))).toBe(
    413,
  );
});

test('no account can fill the disk, or grow until it holds up the others', async () => {
  const token = await server.createAccount('ada@example.org');
  server.database.run('UPDATE tokens SET isOwner = 1');
  const push = (...keys: string[]) => {
    const hashCounts = Object.fromEntries(keys.map((key) => [key.repeat(600_000), 1]));
    const lesson = { objectType: 'LessonHistory', lessonId: 'first', hashCounts };
    return statusOf(server.post('/api/mobile/updateObjects', { objectsToStore: [lesson] }, token));
  };
  expect([await push('a', 'b'), await push('c', 'd')]).toEqual([200, 413]);
  const { database } = server;
  const { id } = database.get('SELECT id FROM users')!;
  // As if it had almost as much as it may
  database.run("UPDATE overviews SET json = json_set(json, '$.size', 15500000)");
  expect(await push('c')).toBe(413);

  const backUp = () =>
    statusOf(server.post('/api/userDaysBackup/addDataFromStatsObj', { statsObj: completions(1) }, token));
  expect(await backUp()).toBe(200);
  database.run(
    `WITH numbers (n) AS (VALUES (1) UNION ALL SELECT n + 1 FROM numbers WHERE n < 50000)
     INSERT INTO activities SELECT ?, 'practice', '', n, NULL FROM numbers`,
    id!,
  );
  expect(await backUp()).toBe(413);
});
