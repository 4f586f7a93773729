import type { ContentTables } from '@/state/content/data/contentRecords';
import type { AreAlike } from '@/state/content/getAlikeTest';
import type { LessonUse } from '../source/checkTeachingOrder';
import type { Sign, SignBook } from '../source/SignBook';

/** Later, learners know enough signs for the app to choose among them. */
const BEGINNERS_SIGN_COUNT = 100;
/** Words that were met a moment ago. */
const RECENT_COUNT = 6;

/**
 * A new sign is shown with its translation and one other word. Beginners can tell which is right only if they know the
 * sign of the other one, so they get a word that they just learned, of about the same length.
 */
export function chooseEasyAlternatives(
  lessons: LessonUse[],
  signs: ContentTables['LUs'],
  book: SignBook,
  areAlike: AreAlike,
): void {
  const taught = new Set(lessons.flatMap((lesson) => lesson.taught.map((luId) => book.get(luId)!)));
  const words = [...taught].filter(({ kind }) => kind === 'word').slice(0, BEGINNERS_SIGN_COUNT);
  words.forEach((word, position) => {
    const getDistance = ({ texts }: Sign): number => Math.abs(texts[0]!.length - word.texts[0]!.length);
    const [nearest] = words
      .slice(Math.max(0, position - RECENT_COUNT), position)
      .filter((other) => !areAlike(other.gloss, word.gloss))
      .sort((a, b) => getDistance(a) - getDistance(b));
    if (nearest) signs[word.id]!.easyAlternative = nearest.id;
  });
}
