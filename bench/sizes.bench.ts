import { buildScript, measureOnPhone } from './phone';
import { type BenchRow, onPhone } from './row';

/** Runs in the browser: the mean time of the first size pass for each task type. */
const sizePassScript = `
  import '@/globals';
  import { calculateSizeParams } from '@/layout/learnScreen/calculateSizeParams';
  import { showSampleTask } from '@/playthrough/sampleTasks/sampleTasks';
  import { build } from '@/platform/device/build';
  import { taskTypeIds } from '@/state/tasks/taskTypes';

  // Makes a failing size pass throw. In release builds it would only look fast
  build.isDev = true;

  globalThis.measureSizePass = () => {
    const times = taskTypeIds.map((taskType) => {
      showSampleTask(taskType);
      const start = performance.now();
      calculateSizeParams();
      return performance.now() - start;
    });
    return times.reduce((sum, time) => sum + time, 0) / times.length;
  };
`;

async function measureSizePass(): Promise<number> {
  const stdin = { contents: sizePassScript, resolveDir: 'client/app', loader: 'ts' } as const;
  return measureOnPhone(await buildScript({ stdin }), 'measureSizePass');
}

export const rows: BenchRow[] = [
  {
    name: `size pass of a new learn screen, ${onPhone}`,
    goal: { atMost: 2 },
    measure: measureSizePass,
  },
];
