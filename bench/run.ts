// npm run bench [WORD]: measures every row of `bench/*.bench.ts`, or those whose file or name holds the word.
import { readdirSync } from 'node:fs';
import '@/globals';
import { closeApp } from '../e2e/app';
import { type BenchRow, getMedian } from './row';

function format(value: number, unit: string): string {
  const digits = value >= 100 ? 0 : value >= 1 ? 1 : 3;
  return `${value.toFixed(digits)} ${unit}`;
}

function judge(goal: BenchRow['goal'], value: number, ratio: number): string {
  if (!goal) return '';
  const tell = (isMet: boolean, text: string) => `${isMet ? 'met' : 'MISSED'}: ${text}`;
  if ('atMost' in goal) return tell(value <= goal.atMost, `at most ${goal.atMost}`);
  return tell(ratio <= goal.ratioAtMost, `ratio at most ${goal.ratioAtMost}`);
}

async function measureRow({
  name,
  measure,
  baseline,
  unit = 'ms',
  runs = 7,
  goal,
}: BenchRow): Promise<string[]> {
  const values: number[] = [];
  const baselines: number[] = [];
  for (let run = 0; run < runs; run++) {
    if (baseline) baselines.push(await baseline());
    values.push(await measure());
  }
  const value = getMedian(values);
  if (!baseline) return [name, format(value, unit), '', '', judge(goal, value, 0)];
  const base = getMedian(baselines);
  return [
    name,
    format(value, unit),
    format(base, unit),
    (value / base).toFixed(2),
    judge(goal, value, value / base),
  ];
}

const LONGEST_ROW_MS = 300_000;

/** Fails a row that takes longer than `LONGEST_ROW_MS`. */
async function limit<Result>(measuring: Promise<Result>): Promise<Result> {
  let timer: NodeJS.Timeout | undefined;
  const timeIsUp = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('It takes too long')), LONGEST_ROW_MS);
  });
  return Promise.race([measuring, timeIsUp]).finally(() => clearTimeout(timer));
}

/** Logs the error and returns the row's line for the table. The other rows are still measured. */
function noteFailure({ name }: BenchRow, error: unknown): string[] {
  console.error(error);
  process.exitCode = 1;
  return [name, 'failed', '', '', ''];
}

const word = process.argv[2]?.toLowerCase() ?? '';
const names = readdirSync('bench').flatMap((file) => file.match(/^(.+)\.bench\.ts$/)?.[1] ?? []);
const table = [['measurement', 'median', 'baseline', 'ratio', 'goal']];
for (const name of names) {
  const { rows, end }: { rows: BenchRow[]; end?: () => unknown } = await import(`./${name}.bench.ts`);
  for (const row of rows) {
    if (!`${name} ${row.name}`.toLowerCase().includes(word)) continue;
    process.stderr.write(`${row.name} …\n`);
    table.push(await limit(measureRow(row)).catch((error) => noteFailure(row, error)));
  }
  await end?.();
  await closeApp();
}
if (table.length === 1) {
  console.error(`No measurement has "${word}" in its name or file. The files: ${names.join(', ')}`);
  process.exit(1);
}
const widths = table[0]!.map((_, column) => Math.max(...table.map((cells) => cells[column]!.length)));
for (const cells of table) console.log(cells.map((cell, column) => cell.padEnd(widths[column]!)).join('  '));
process.exit();
