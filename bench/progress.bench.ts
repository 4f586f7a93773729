import { type Cost, type Learner, startLearner } from './learner';
import { buildScript, measureOnPhone } from './phone';
import { type BenchRow, onPhone } from './row';

let script: Promise<string> | undefined;

async function measure(functionName: string): Promise<number> {
  script ??= buildScript({ entryPoints: ['bench/progressOfExpert.ts'] });
  return measureOnPhone(await script, functionName);
}

const learners = new Map<1 | 365, Promise<Learner>>();

function getLearner(day: 1 | 365): Promise<Learner> {
  if (!learners.has(day)) learners.set(day, startLearner(day));
  return learners.get(day)!;
}

const getCost = async (step: 'answer' | 'takeLesson', part: keyof Cost, day: 1 | 365 = 365) =>
  (await (await getLearner(day))[step]())[part] / 1000;
const timeServer = async (day: 1 | 365) => {
  const learner = await getLearner(day);
  await learner.answer();
  let time = 0;
  for (let push = 0; push < 20; push++) time += await learner.timeServer();
  return time / 20;
};

const learner = `of 3,000 signs and 300 lessons, ${onPhone}`;

export const rows: BenchRow[] = [
  { name: `restoring the progress ${learner}`, measure: () => measure('measureRestore') },
  {
    name: `saving the progress as the app is left, ${learner}`,
    goal: { atMost: 150 },
    measure: () => measure('measureSave'),
  },
  {
    name: `storing one answer beside the progress ${learner}`,
    goal: { atMost: 20 },
    measure: () => measure('measureAnswer'),
  },
  {
    name: 'sent for an answer on the 365th day, compared with the first one',
    unit: 'kB',
    goal: { atMost: 5 },
    measure: () => getCost('answer', 'sent'),
    baseline: () => getCost('answer', 'sent', 1),
  },
  {
    name: 'sent for a lesson on the 365th day, compared with the first one',
    unit: 'kB',
    goal: { atMost: 300 },
    runs: 3,
    measure: () => getCost('takeLesson', 'sent'),
    baseline: () => getCost('takeLesson', 'sent', 1),
  },
  {
    name: 'written by a phone for an answer on the 365th day, compared with the first one',
    unit: 'kB',
    goal: { atMost: 200 },
    measure: () => getCost('answer', 'written'),
    baseline: () => getCost('answer', 'written', 1),
  },
  {
    name: 'the server’s time for an answer on the 365th day, compared with the first one',
    goal: { atMost: 20 },
    measure: () => timeServer(365),
    baseline: () => timeServer(1),
  },
];

export async function end(): Promise<void> {
  for (const learner of learners.values()) await (await learner).end();
}
