import type { CourseBook } from './CourseBook';
import { getSentences } from './listChoices';
import { getStems } from './sameMeaning';

/**
 * Finds sentences whose right meaning is the only one with the word that was just taught: "our fence", beside "our door"
 * and "our house", right after FENCE. Learners find it without the clip.
 */
export function checkTaughtWords(book: CourseBook): void {
  for (const [id, { luIds, isRepLesson }] of Object.entries(book.tables.normalLessons)) {
    const choices = new Map(getSentences(book.tables, id));
    for (const [taught, ...sentences] of isRepLesson ? [] : luIds.map((row) => [row].flat())) {
      const words = book.signs[taught!]!.getTranslations().map((text) =>
        getStems(text.replace(/\(.*\)/, '')),
      );
      const getIfNamed = (text: string): boolean => {
        const stems = getStems(text);
        return words.some((word) => word.every((stem) => stems.includes(stem)));
      };
      for (const luId of sentences) {
        const wrongMeanings = [choices.get(luId)?.textOptions ?? []].flat();
        if (!wrongMeanings.length || wrongMeanings.some(getIfNamed)) continue;
        if (getIfNamed(book.signs[luId]!.getTranslation()))
          book.at(
            'normalLessons',
            id,
            luId,
          )(`needs "${taught}" in a wrong meaning, too: it was just taught.`);
      }
    }
  }
}
