import type {
  ConversationLessonRecord,
  ConversationStepRecord,
  GlossToken,
  LuId,
  LuRecord,
  VideoId,
} from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { makeHole } from './makeSentenceTasks';
import { type Section, splitAt } from './readCourseFile';
import type { SignBook } from './SignBook';

const pointing: GlossToken[] = ['IX-1', 'IX-2', 'IX-3', 'WE'];
const possessing: GlossToken[] = ['POSS-1', 'POSS-2', 'POSS-3'];

export interface Conversation {
  section: Section;
  turns: Turn[];
}

export interface Turn {
  isLearner: boolean;
  luId: LuId;
}

/** "You: What's your name?" and "Mia: My name is Mia." in turn. The other one can have any name. */
export function readTurns(section: Section, book: SignBook): Turn[] {
  return section.lines.map(({ text, place }) => {
    const [speaker, said = ''] = splitAt(text, ':');
    return { isLearner: speaker === 'You', luId: book.read(said, place) };
  });
}

/** `met` are the signs that the learner knows by now. */
export function makeConversation(
  { section, turns }: Conversation,
  fullConvoId: VideoId,
  luTable: Record<LuId, LuRecord>,
  book: SignBook,
  met: Set<GlossToken>,
): ConversationLessonRecord {
  const convoFlow = turns.map(({ isLearner, luId }): ConversationStepRecord => {
    const { videoId } = luTable[luId]!;
    if (!isLearner) return { who: 'OTHER_PERSON', videoId };
    return { who: 'USER', videoId, ...makeExercise(book.get(luId)?.gloss ?? '', met) };
  });
  return { title: section.title, fullConvoId, convoFlow };
}

/** Who is meant? Where nobody is pointed at, the signs are put in order; short turns have no exercise. */
function makeExercise(gloss: string, met: Set<GlossToken>): Partial<ConversationStepRecord> {
  const tokens = gloss.split(' ');
  for (const group of [pointing, possessing]) {
    const index = tokens.findIndex((token) => group.includes(getPlainSign(token)) && !token.endsWith(','));
    if (index < 0 || tokens.length < 2) continue;
    const wrong = group.filter((other) => met.has(other) && other !== getPlainSign(tokens[index]!));
    return { glossHole: makeHole(tokens, index, wrong) };
  }
  if (tokens.length >= 3 && !gloss.includes(',')) return { signSequence: pointing.slice(0, 2) };
  return {};
}
