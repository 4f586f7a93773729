import { cw, screenWidth_native } from '@/layout/units';
import { spellKeyParams } from './optionParams';

const SIDE_MARGIN_CW = 6;

/** Returns the key rows of a spelling task. Rows wider than the screen are split, so that keys stay large enough. */
export function getSpellKeyRows(task: App.Task_Spell): App.TaskKey[][] {
  const rows = task.getKeyRows();
  const widthOfKey = cw(spellKeyParams.widthCW + 2 * spellKeyParams.marginHorizontalCW);
  const mostInRow = Math.max(1, Math.floor((screenWidth_native() - 2 * cw(SIDE_MARGIN_CW)) / widthOfKey));
  if (rows.every((row) => row.length <= mostInRow)) return rows;
  const keys = rows.flat();
  const countInRow = Math.ceil(keys.length / Math.ceil(keys.length / mostInRow));
  const newRows: App.TaskKey[][] = [];
  for (let start = 0; start < keys.length; start += countInRow) {
    newRows.push(keys.slice(start, start + countInRow));
  }
  return newRows;
}
