import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Task } from '@/state/tasks/Task';

const FEWEST_LETTERS = 10;

const isLetter = (text?: string) => text?.trim().length === 1;

/** Whether all text options are single letters, so that the header says "letter" instead of "word". */
export function getIfTaskLooksLikeLetterPickTask(task: Task, lu: LanguageUnit): boolean {
  const isTextPick =
    task.taskType === 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS' ||
    task.taskType === 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';
  if (!isTextPick || !isLetter(lu.getCapitalizedTranslation() || lu.getTranslation())) return false;
  const options = task.getOptionRows()?.flat() ?? [];
  return options.length >= FEWEST_LETTERS && options.every((option) => isLetter(option.getText()));
}
