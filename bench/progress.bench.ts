import { buildScript, closePhone, measureOnPhone } from './phone';
import type { BenchRow } from './row';

let script: Promise<string> | undefined;

async function measure(functionName: string): Promise<number> {
  script ??= buildScript({ entryPoints: ['bench/progressOfExpert.ts'] });
  return measureOnPhone(await script, functionName);
}

const learner = 'of 3,000 signs and 300 lessons, processor 4 times slower';

export const rows: BenchRow[] = [
  { name: `restoring the progress ${learner}`, measure: () => measure('measureRestore') },
  {
    name: `longest hold of the screen while saving the progress ${learner}`,
    goal: { atMost: 30 },
    measure: () => measure('measureSave'),
  },
  {
    name: `storing one answer beside the progress ${learner}`,
    measure: () => measure('measureAnswer'),
    after: closePhone,
  },
];
