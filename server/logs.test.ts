import { describeReport, readReports } from './readReports';
import { startTestServer, statusOf, type TestServer } from './testing/startTestServer';

let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => server.close());

const report = {
  type: 'Automated complaint',
  id: 'Wrong sign',
  diagnosticParams: { lessonId: 'NORMAL_Drinks', luId: 'Milk' },
};
const toBody = (value: unknown) => ({ stringifiedParams: JSON.stringify(value, null, 2) });
const send = (body: object, sender = '') => server.post('/api/non-auth/addLogObj', body, '', sender);
const readAll = () => readReports(server.folder).map(describeReport);

test('problem reports are listed, and malformed ones can neither break nor forge the list', async () => {
  const token = await server.createAccount('ada@example.org');
  await server.post('/api/auth/addLogObj', toBody(report), token);
  await server.post('/api/auth/addLogObj', toBody({ type: 'Global error-handler' }), token);
  await send({ stringifiedParams: 'no JSON' });
  await send(toBody({ ...report, id: { toString: 1 }, diagnosticParams: {} }));
  await send(toBody({ ...report, id: '\u001b[2J\n9 boss', diagnosticParams: {} }));
  await send({ stringifiedParams: `${JSON.stringify(report)}\0more` });
  expect(readAll()).toEqual([
    expect.stringMatching(/^\d+ {2}[-\d]+ [:\d]+ {2}ada@example.org: Wrong sign \(NORMAL_Drinks, Milk\)$/),
    expect.stringMatching(/without a log-in: {"toString":1}$/),
    expect.stringMatching(/without a log-in: {2}\[2J 9 boss$/),
  ]);
});

test('floods of reports or errors delete no report of others, which stays for a year', async () => {
  await send(toBody(report), '192.0.2.1');
  const flood = async (body: object) => {
    const replies = Array.from({ length: 150 }, () => statusOf(send(body, '198.51.100.7')));
    return (await Promise.all(replies)).filter((status) => status === 200).length;
  };
  expect([await flood(toBody({ type: 'Global error-handler' })), await flood(toBody(report))]).toEqual([
    100, 100,
  ]);
  expect(readAll()).toHaveLength(101);

  server.database.run("UPDATE logs SET at = '2001-01-01' WHERE id = 1");
  await send(toBody(report), '192.0.2.1');
  expect(readAll()[0]).not.toContain('2001');
});
