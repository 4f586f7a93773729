import type {
  ConversationLessonRecord,
  ConversationStepRecord,
  GlossToken,
  LuId,
  LuRecord,
  VideoId,
} from '@/state/content/data/contentRecords';
import { findSignInGloss, getPlainSign } from '@/state/content/glossRules';
import type { Speaker } from '../ClipNames';
import { makeHole } from '../tasks/makeHole';
import { type Section, splitAt } from './readCourseFile';
import type { People } from './readPeople';
import type { Complain, SignBook } from './SignBook';

const pointing: GlossToken[] = ['IX-1', 'IX-2', 'IX-3', 'WE'];
const possessing: GlossToken[] = ['POSS-1', 'POSS-2', 'POSS-3'];

export interface Conversation {
  section: Section;
  turns: Turn[];
  notAvailable?: true;
}

export interface Turn {
  name: string;
  luId: LuId;
  place: string;
}

const learner = 'You';

/** "You: What's your name?" and "Mia: My name is Mia." in turn. */
export function readTurns({ lines }: Section, book: SignBook, complain: Complain): Turn[] {
  return lines.map((line) => {
    const [name, said] = splitAt(line.read(), ': ');
    if (!said) complain(line.place, 'A turn has the form "Mia: My name is Mia. = POSS-1 NAME M-I-A".');
    return { name, luId: book.readEntry(line, said ?? ''), place: line.place };
  });
}

/** Who signs what. */
export function castTurns(
  conversations: Conversation[],
  people: People,
  complain: Complain,
): [LuId, Speaker][] {
  const turns = conversations.flatMap((conversation) => conversation.turns);
  return turns.map(({ name, luId, place }) => {
    const speaker = name === learner ? 'learner' : people.get(name);
    if (!speaker) complain(place, `"${name}" is missing in people.md, which tells how people are drawn.`);
    return [luId, speaker ?? 'learner'];
  });
}

/** `met` are the signs that the learner knows by now. */
export function makeConversation(
  { section, turns, notAvailable }: Conversation,
  fullConvoId: VideoId,
  luTable: Record<LuId, LuRecord>,
  book: SignBook,
  met: Set<GlossToken>,
): ConversationLessonRecord {
  // In turn, as far as the sentences allow both
  let [holeCount, orderCount] = [0, 0];
  const convoFlow = turns.map(({ name, luId }): ConversationStepRecord => {
    const { videoId } = luTable[luId]!;
    if (name !== learner) return { who: 'OTHER_PERSON', videoId };
    const gloss = book.get(luId)?.gloss ?? '';
    const glossHole = makeHoleForPerson(gloss, met);
    const signSequence = makeWrongSigns(gloss);
    const isForOrder = signSequence && (!glossHole || orderCount <= holeCount);
    if (isForOrder) orderCount++;
    else if (glossHole) holeCount++;
    return { who: 'USER', videoId, ...(isForOrder ? { signSequence } : glossHole && { glossHole }) };
  });
  return { title: section.title, fullConvoId, convoFlow, ...(notAvailable && { notAvailable }) };
}

/** Who is meant? */
function makeHoleForPerson(gloss: string, met: Set<GlossToken>): string | undefined {
  const tokens = gloss.split(' ');
  for (const group of [pointing, possessing]) {
    const index = tokens.findIndex((token) => group.includes(getPlainSign(token)) && !token.endsWith(','));
    if (index < 0 || tokens.length < 2) continue;
    const wrong = group.filter((other) => met.has(other) && other !== getPlainSign(tokens[index]!));
    if (wrong.length > 0) return makeHole(tokens, index, wrong);
  }
  return undefined;
}

/** What is offered beside the signs when they are put in order. Short turns and those with a pause have only one. */
function makeWrongSigns(gloss: string): GlossToken[] | undefined {
  if (gloss.split(' ').length < 3 || gloss.includes(',')) return undefined;
  return pointing.filter((sign) => findSignInGloss(gloss, sign) < 0).slice(0, 2);
}
