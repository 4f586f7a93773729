import '@/texts/trans';
import { calculateSizeParams } from '@/layout/calculateSizeParams';
import { showSampleTask } from '@/layout/sampleTasks';
import { getTextLengthEstimate } from '@/layout/textWidth';
import { gState } from '@/state/core/gState';
import { taskTypeIds } from '@/state/tasks/taskTypes';
import { type BenchRow, timeOf } from './row';

const TEXT_COUNT = 10_000;
let runCount = 0;

/** Texts that no run before this one has estimated. */
function makeNewTexts(): string[] {
  runCount++;
  return Array.from({ length: TEXT_COUNT }, (_, index) => `Nice to meet you, ${runCount} ${index}`);
}

function estimateAll(texts: string[]): void {
  for (const text of texts) getTextLengthEstimate(text, 'Regular', 16);
}

async function countPerSecond(texts: string[]): Promise<number> {
  return (TEXT_COUNT / (await timeOf(() => estimateAll(texts)))) * 1000;
}

/** The time for a learn screen, over all types of task. Every run gets new tasks, which have kept no sizes yet. */
async function measureSizePass(): Promise<number> {
  let ms = 0;
  for (const taskType of taskTypeIds) {
    showSampleTask(taskType);
    ms += await timeOf(calculateSizeParams);
  }
  if (!gState.sizeParams?.heightMainSign) throw new Error('Nothing was planned');
  return ms / taskTypeIds.length;
}

export const rows: BenchRow[] = [
  { name: 'width estimates of new texts', unit: 'per second', measure: () => countPerSecond(makeNewTexts()) },
  {
    name: 'width estimates of known texts',
    unit: 'per second',
    measure: () => {
      const texts = makeNewTexts();
      estimateAll(texts);
      return countPerSecond(texts);
    },
  },
  { name: 'size pass of a learn screen', measure: measureSizePass, runs: 21 },
];
