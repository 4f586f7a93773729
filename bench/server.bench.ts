import { connect } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { request } from '@/platform/outside/http';
import { type RunningServer, startServer } from '../e2e/app';
import { startLearner } from './learner';
import { list, makeProgress } from './makeProgress';
import { type BenchRow, timeOf } from './row';

const SIGNS_PER_LESSON = 12;
const REQUESTS_PER_RUN = 50;

const { languageUnitHistoryObjects, lessonHistoryObjects, statsObject } = makeProgress();
const [signs, lessons] = [languageUnitHistoryObjects!, lessonHistoryObjects!];

let learner: Promise<{ server: RunningServer; token: string }> | undefined;

async function createLearner() {
  const server = await startServer();
  return { server, token: await createAccount(server, 'keen@example.org') };
}

/** Creates an account with a year of progress, and returns its token. */
async function createAccount(server: RunningServer, email: string, index = 0): Promise<string> {
  const body = { email };
  const reply = await request(`${server.url}/api/logInWithoutAuthCode`, { method: 'POST', body });
  const { token } = (reply as { tokens: { token: string }[] }).tokens[0]!;
  await push(server, token, [statsObject, ...lessons, ...signs], index);
  return token;
}

const CLASS_SIZE = 30;
/** Duration of a lesson with 17 questions. */
const LESSON_S = 300;

let recordedLesson: ReturnType<typeof recordLesson> | undefined;

/** Returns all requests that the real app sends during a lesson. */
async function recordLesson() {
  const phone = await startLearner(365);
  phone.requests.length = 0;
  await phone.takeLesson();
  const requests = phone.requests.map(({ url, body }) => ({ path: new URL(url).pathname, body }));
  await phone.end();
  return requests;
}

/**
 * Sends the requests of a lesson for a whole class, as fast as the server answers, and returns how many learners it
 * could serve in real time.
 */
async function measureLearnersAtOnce(): Promise<number> {
  learner ??= createLearner();
  const { server } = await learner;
  recordedLesson ??= recordLesson();
  const requests = await recordedLesson;
  const tokens: string[] = [];
  for (let index = 0; index < CLASS_SIZE; index++)
    tokens.push(await createAccount(server, `learner${Math.random()}@example.org`, index));
  const start = performance.now();
  const takeLesson = async (token: string, index: number) => {
    for (const { path, body } of requests) {
      const headers = fromSender(token, index);
      const options = body ? ({ method: 'POST', headers, body: JSON.parse(body) } as const) : { headers };
      await request(server.url + path, options);
    }
  };
  await Promise.all(tokens.map(takeLesson));
  const lessonsPerSecond = (CLASS_SIZE * 1000) / (performance.now() - start);
  return lessonsPerSecond * LESSON_S;
}

/** Returns the headers of a request. Each index is a client with its own IP address. */
const fromSender = (token: string, index: number) => ({
  'x-auth': token,
  'x-forwarded-for': `192.0.2.${index}`,
});

function push(server: RunningServer, token: string, objectsToStore: unknown[], index = 0): Promise<unknown> {
  const options = { method: 'POST', headers: fromSender(token, index), body: { objectsToStore } } as const;
  return request(`${server.url}/api/mobile/updateObjects`, options);
}

async function measureRate(send: (server: RunningServer, token: string, index: number) => Promise<unknown>) {
  learner ??= createLearner();
  const { server, token } = await learner;
  const start = performance.now();
  await Promise.all(list(REQUESTS_PER_RUN, (index) => send(server, token, index)));
  return (REQUESTS_PER_RUN * 1000) / (performance.now() - start);
}

/** Number of connections that request all progress and never read the response. */
const UNREAD = 200;

async function measureWaitBesideGreedy(): Promise<number> {
  learner ??= createLearner();
  const { server, token } = await learner;
  const { port } = new URL(server.url);
  const greedy = ['GET /api/mobile/getUserObjects HTTP/1.1', 'Host: app', `x-auth: ${token}`];
  const sockets = list(UNREAD, () =>
    connect(Number(port), '127.0.0.1')
      .on('error', () => {})
      .pause(),
  );
  for (const socket of sockets) socket.write([...greedy, 'X-Forwarded-For: 192.0.2.1', '', ''].join('\r\n'));
  let longestMs = 0;
  for (let count = 0; count < REQUESTS_PER_RUN; count++) {
    const ms = await timeOf(() =>
      request(`${server.url}/api/mobile/getUserInfo`, { headers: { 'x-auth': token } }),
    );
    longestMs = Math.max(longestMs, ms);
    await wait(20);
  }
  for (const socket of sockets) socket.destroy();
  return longestMs;
}

export const rows: BenchRow[] = [
  {
    name: 'server: learners in a lesson at the same time, each with a keen year stored',
    unit: 'learners',
    measure: measureLearnersAtOnce,
    runs: 3,
  },
  {
    name: 'server: the longest response time while another client requests much and reads nothing',
    measure: measureWaitBesideGreedy,
    runs: 3,
    goal: { atMost: 500 },
  },
  {
    name: 'server: a finished lesson stored (updateObjects) in a keen learner’s year',
    unit: 'requests/s',
    measure: () =>
      measureRate((server, token, index) =>
        push(
          server,
          token,
          [statsObject, lessons[index], ...signs.slice(index, index + SIGNS_PER_LESSON)],
          index,
        ),
      ),
  },
  {
    name: 'server: the whole year read (getUserObjects)',
    unit: 'requests/s',
    measure: () =>
      measureRate((server, token, index) =>
        request(`${server.url}/api/mobile/getUserObjects`, { headers: fromSender(token, index) }),
      ),
  },
];

export const end = async () => (await learner)?.server.stop();
