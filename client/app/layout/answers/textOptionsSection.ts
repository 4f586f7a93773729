import { cw, fs, standardWidth, widthMainLearnContent } from '@/layout/units';
import { countWrappedRows } from './countWrappedRows';
import { questionTypes } from './normalizeTextOptionRows';
import { textOptionParams } from './optionParams';
import { getTextOptionFitWidth } from './optionSizes';

type TaskWithTextOptions = App.Task_Options | App.Task_GlossHole;

interface TextOptionsSection {
  taskType: App.TaskType;
  task: TaskWithTextOptions;
}

/** The gap between rows of options, and between chips. */
export function getSpaceBetweenTextOptionRows(): number {
  return fs(6);
}

/** Whether each answer of a question takes a full line. Resizing the window doesn't change that. */
export function shouldUseLineTextOptions(taskType: App.TaskType, task: TaskWithTextOptions): boolean {
  if (!questionTypes.has(taskType)) return false;
  const options = task.getOptions();
  const plannedType = options[0]?.textAltOptionType;
  return plannedType ? plannedType === 'line' : options.some((option) => isLong(option.getText() ?? ''));
}

function isLong(text: string): boolean {
  return (
    text.length > textOptionParams.maxCharCount ||
    getTextOptionFitWidth({ text, includeHorizontalMargins: false }) > widthMainLearnContent()
  );
}

export function shouldUseGlossTextOptions(taskType: App.TaskType): boolean {
  return taskType === 'FILL_IN_GLOSS_HOLE' || taskType === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE';
}

function getTextAltType(taskType: App.TaskType): 'gloss' | 'fit' {
  return shouldUseGlossTextOptions(taskType) ? 'gloss' : 'fit';
}

function getRows(task: TaskWithTextOptions): App.TaskOption[][] {
  const rows = task.getOptionRows();
  if (!rows) throw new Error('e1c8e16c0e');
  return rows;
}

/** Returns the number of visible rows, after rows that are too wide have wrapped. */
export function estimateTextOptionsSectionVisualRowCount({ taskType, task }: TextOptionsSection): number {
  if (shouldUseLineTextOptions(taskType, task)) return task.getOptions().length;
  const textAltType = getTextAltType(taskType);
  const screenWidth = widthMainLearnContent();
  const gap =
    textAltType === 'fit' ? 2 * cw(textOptionParams.marginHorizontalCW) : getSpaceBetweenTextOptionRows();
  const counts = getRows(task).map((row) => {
    const widths = row.map((option) => option.getWidth({ textAltType, screenWidth }));
    return countWrappedRows(widths, screenWidth, gap);
  });
  return counts.reduce((sum, count) => sum + count, 0);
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
  return (
    rowCount *
    anyOption.getHeight({ textAltType: getTextAltType(taskType), screenWidth: widthMainLearnContent() })
  );
}
