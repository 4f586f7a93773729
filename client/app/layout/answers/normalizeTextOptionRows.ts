import { cw, widthMainLearnContent } from '@/layout/units';
import { textOptionParams } from './optionParams';
import { getTextOptionFitWidthEstimate } from './optionSizes';

/** The types whose options are sentences that an author wrote. */
export const questionTypes = new Set<App.TaskType>([
  'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
  'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
  'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION',
]);

/** Splits a question's rows that are wider than the content into one row per option. */
export function normalizeTextOptionRows<Option>(rows: Option[][], taskType: App.TaskType): Option[][] {
  if (!questionTypes.has(taskType)) return rows;
  return rows.flatMap((row) => (row.length > 1 && isTooWide(row) ? row.map((option) => [option]) : [row]));
}

function isTooWide(row: unknown[]): boolean {
  const margins = 2 * cw(textOptionParams.marginHorizontalCW);
  const widths = row.map((text) => getTextOptionFitWidthEstimate({ text: text as string }) + margins);
  return widths.reduce((sum, width) => sum + width, 0) > widthMainLearnContent();
}
