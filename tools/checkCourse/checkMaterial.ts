import type { CourseBook } from './CourseBook';
import { checkSignsApart, checkWrongTexts, noWrongTexts } from './checkAnswers';

/** Checks the wrong answers of normal lessons. */
export function checkMaterial(book: CourseBook): void {
  for (const table of ['generatedTaskMaterial', 'handcraftedTaskOverrides'] as const) {
    for (const [lessonId, lesson] of Object.entries(book.tables[table])) {
      for (const [luId, material] of Object.entries(lesson)) {
        const lu = book.signs[luId]!;
        const complain = book.at(table, lessonId, luId);
        const { textOption = [], textOptions = textOption, pickFrom2Signs = [] } = material;
        const { pickFrom4Signs = pickFrom2Signs } = material;
        if (lu.getIfSentence() && !textOptions.length) complain(noWrongTexts);
        checkWrongTexts([textOptions].flat(), lu, book, complain);
        checkSignsApart([lu, ...[pickFrom4Signs].flat().map((id) => book.signs[id]!)], complain);
      }
    }
  }
}
