import type { Task_GlossHole } from '@/state/tasks/Task_GlossHole';
import type { Task_Options } from '@/state/tasks/Task_Options';
import type { TaskOption } from '@/state/tasks/TaskOption';
import type { TaskType } from '@/state/tasks/taskTypes';
import { countWrappedRows } from './countWrappedRows';
import { questionTypes } from './normalizeTextOptionRows';
import { textOptionParams } from './optionParams';
import { fs, standardWidth, widthMainLearnContent } from './units';

type TaskWithTextOptions = Task_Options | Task_GlossHole;

interface TextOptionsSection {
  taskType: TaskType;
  task: TaskWithTextOptions;
}

/** The gap between rows of options, and between chips. */
export function getSpaceBetweenTextOptionRows(): number {
  return fs(6);
}

/** A question with a long answer shows each answer over the full width. */
export function shouldUseLineTextOptions(taskType: TaskType, task: TaskWithTextOptions): boolean {
  if (!questionTypes.has(taskType)) return false;
  return task.getOptions().some((option) => (option.getText()?.length ?? 0) > textOptionParams.maxCharCount);
}

export function shouldUseGlossTextOptions(taskType: TaskType): boolean {
  return taskType === 'FILL_IN_GLOSS_HOLE' || taskType === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE';
}

function getRows(task: TaskWithTextOptions): TaskOption[][] {
  const rows = task.getOptionRows();
  if (!rows) throw new Error('e1c8e16c0e');
  return rows;
}

/** Chips that don't fit into their row go on in the next. */
function countRowsOfChips(rows: TaskOption[][]): number {
  const screenWidth = widthMainLearnContent();
  const gap = getSpaceBetweenTextOptionRows();
  const counts = rows.map((row) => {
    const widths = row.map((option) => option.getWidth({ textAltType: 'gloss', screenWidth }));
    return countWrappedRows(widths, screenWidth, gap);
  });
  return counts.reduce((sum, count) => sum + count, 0);
}

/** How many rows the learner sees. */
export function estimateTextOptionsSectionVisualRowCount({ taskType, task }: TextOptionsSection): number {
  if (shouldUseLineTextOptions(taskType, task)) return task.getOptions().length;
  const rows = getRows(task);
  return shouldUseGlossTextOptions(taskType) ? countRowsOfChips(rows) : rows.length;
}

export function estimateTextOptionsSectionHeight({ taskType, task }: TextOptionsSection): number {
  const rowCount = estimateTextOptionsSectionVisualRowCount({ taskType, task });
  const gaps = getSpaceBetweenTextOptionRows() * Math.max(0, rowCount - 1);
  return getHeightOfRows({ taskType, task }, rowCount) + gaps;
}

function getHeightOfRows({ taskType, task }: TextOptionsSection, rowCount: number): number {
  if (shouldUseLineTextOptions(taskType, task)) {
    const heights = task
      .getOptions()
      .map((option) => option.getHeight({ textAltType: 'line', screenWidth: standardWidth() }));
    return heights.reduce((sum, height) => sum + height, 0);
  }
  const [anyOption] = getRows(task).flat();
  if (!anyOption) return 0;
  const textAltType = shouldUseGlossTextOptions(taskType) ? 'gloss' : 'fit';
  return rowCount * anyOption.getHeight({ textAltType, screenWidth: widthMainLearnContent() });
}
