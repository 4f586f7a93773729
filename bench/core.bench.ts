import { gState } from '@/state/core/gState';
import { notify, sub } from '@/state/core/notify';
import { type BenchRow, timeOf } from './row';

let calls = 0;
const listeners = Array.from({ length: 1000 }, () => () => {
  calls++;
});
for (const listener of listeners) sub('Update ModuleCard', listener);

export const rows: BenchRow[] = [
  {
    name: 'notify with 1,000 listeners, 1,000 times',
    measure: () =>
      timeOf(() => {
        for (let time = 0; time < 1000; time++) notify('Update ModuleCard');
      }),
    baseline: () =>
      timeOf(() => {
        for (let time = 0; time < 1000; time++) for (const listener of listeners) listener();
      }),
    after: () => {
      if (calls === 0 || !gState) throw new Error('No listener was called');
    },
  },
];
