import { Device } from '@/playthrough/severalDevices/Device';
import { createRandom, World } from '@/playthrough/severalDevices/World';
import { startTestServer } from '../server/testing/startTestServer';
import { makeProgress } from './makeProgress';
import { timeOf } from './row';

const MINUTE_MS = 60_000;
const ANSWERS_OF_LESSON = 17;
const SIGNS = ['Hello', 'Thank you', 'Nice', 'Name'];

export interface Cost {
  /** Numbers of characters. */
  sent: number;
  written: number;
}

export type Learner = Awaited<ReturnType<typeof startLearner>>;

/**
 * Starts a simulated phone (the real app without its screens) and the real server, on a learner's first day or after a
 * year of daily lessons.
 */
export async function startLearner(day: 1 | 365) {
  const server = await startTestServer();
  const world = new World();
  const phone = new Device(false, world, server.root, createRandom(1));
  const email = 'keen@example.org';
  const token = await server.createAccount(email);
  const push = (body: unknown) => server.post('/api/mobile/updateObjects', body, token);
  if (day > 1) {
    const progress = makeProgress();
    const { languageUnitHistoryObjects, lessonHistoryObjects, statsObject } = progress;
    const records = [languageUnitHistoryObjects!, lessonHistoryObjects!, statsObject!].flat();
    await push({ objectsToStore: records });
    phone.texts.set('userObjects_American_Sign_Language', JSON.stringify(progress));
  }

  const cost: Cost = { sent: 0, written: 0 };
  const requests: { url: string; body: string }[] = [];
  let latestPush = '';
  phone.chooseFault = (url, body) => {
    requests.push({ url, body });
    cost.sent += body.length;
    if (url.endsWith('updateObjects')) latestPush = body;
    return 'none';
  };
  phone.failsToStore = (_name, text) => {
    cost.written += text.length;
    return false;
  };
  phone.startApp();
  await world.pass(MINUTE_MS);
  phone.app!.logIn(email, token);
  await world.pass(10 * MINUTE_MS);
  phone.app!.leave();
  phone.app!.comeBack();
  await world.pass(MINUTE_MS);

  const [lessonOfAnswers, ...lessons] = phone.app!.getLessonIds()!;
  const measure = async (step: () => unknown): Promise<Cost> => {
    Object.assign(cost, { sent: 0, written: 0 });
    await step();
    await world.pass(MINUTE_MS);
    return { ...cost };
  };
  const answer = (lessonId: string, index: number) =>
    phone.app!.answer(lessonId, SIGNS[index % SIGNS.length]!, true);
  return {
    /** All requests that the phone has sent. */
    requests,
    answer: () => measure(() => answer(lessonOfAnswers!, 0)),
    takeLesson: () =>
      measure(async () => {
        const lessonId = lessons.pop()!;
        for (let index = 0; index < ANSWERS_OF_LESSON; index++) {
          answer(lessonId, index);
          await world.pass(MINUTE_MS / 4);
        }
        phone.app!.finishLesson(lessonId);
      }),
    /** Returns how long the server takes to store the phone's latest progress. */
    async timeServer() {
      const time = await timeOf(() => push(JSON.parse(latestPush)));
      // Syncs: the phone takes the repeated push for progress from another device
      phone.app!.comeBack();
      await world.pass(MINUTE_MS);
      return time;
    },
    async end() {
      phone.killApp();
      await server.close();
    },
  };
}
