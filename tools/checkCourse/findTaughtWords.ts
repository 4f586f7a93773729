import type { ContentTables, LuId } from '@/state/content/data/contentRecords';
import { getSentences } from './listChoices';
import { getStems } from './sameMeaning';

/**
 * Returns the sentences whose right meaning is the only one with the word that was just taught: "our fence", beside
 * "our door" and "our house", right after FENCE. Learners find it without the clip.
 */
export function findTaughtWords(tables: ContentTables): { sentences: LuId[]; questionCount: number } {
  const getTexts = (luId: LuId): string[] => {
    const { translation = luId, translations = [translation] } = tables.LUs[luId]!;
    return translations;
  };
  const sentences: LuId[] = [];
  let questionCount = 0;
  for (const [id, { luIds, isRepLesson }] of Object.entries(tables.normalLessons)) {
    if (isRepLesson) continue;
    const choices = new Map(getSentences(tables, id));
    for (const [taught, ...below] of luIds.map((row) => [row].flat())) {
      const words = getTexts(taught!).map((text) => getStems(text.replace(/\(.*\)/, '')));
      const getIfNamed = (text: string): boolean => {
        const stems = getStems(text);
        return words.some((word) => word.every((stem) => stems.includes(stem)));
      };
      for (const luId of below) {
        const wrongMeanings = [choices.get(luId)?.textOptions ?? []].flat();
        if (wrongMeanings.length === 0) continue;
        questionCount++;
        if (getIfNamed(getTexts(luId)[0]!) && !wrongMeanings.some(getIfNamed)) sentences.push(luId);
      }
    }
  }
  return { sentences, questionCount };
}
