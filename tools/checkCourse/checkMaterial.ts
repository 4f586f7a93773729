import { materialTables } from '../makeCourse/splitTables';
import type { CourseBook } from './CourseBook';
import { checkSignsApart, checkWrongTexts } from './checkAnswers';

/** The wrong answers of normal lessons. */
export function checkMaterial(book: CourseBook): void {
  for (const table of materialTables) {
    for (const [lessonId, lesson] of Object.entries(book.tables[table])) {
      for (const [luId, material] of Object.entries(lesson)) {
        const lu = book.signs[luId]!;
        const complain = book.at(table, lessonId, luId);
        const { textOption = [], textOptions = textOption, pickFrom2Signs = [] } = material;
        const { pickFrom4Signs = pickFrom2Signs } = material;
        checkWrongTexts([textOptions].flat(), lu, complain);
        checkSignsApart([lu, ...[pickFrom4Signs].flat().map((id) => book.signs[id]!)], complain);
      }
    }
  }
}
