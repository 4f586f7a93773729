import type {
  ConversationLessonRecord,
  ConversationStepRecord,
  LuId,
  LuMaterial,
  LuRecord,
  QuestionRecord,
  VideoId,
} from '@/state/content/data/contentRecords';
import { removePeriodIfSingleSentence } from '@/state/content/glossRules';
import type { Speaker } from '../ClipNames';
import { type Section, splitAt, splitChoices } from './readCourseFile';
import type { People } from './readPeople';
import { readQuestionAboutSign } from './readQuestion';
import type { Complain, Sign, SignBook } from './SignBook';

export interface Conversation {
  section: Section;
  turns: Turn[];
}

export interface Turn {
  name: string;
  luId: LuId;
  place: string;
  /** The author's question about this turn, or the author's wrong meanings. */
  question?: QuestionRecord;
  wrong?: string[];
}

const learner = 'You';

/** Reads turns such as "You: What's your name?" and "Mia: My name is Mia." */
export function readTurns({ lines }: Section, book: SignBook): Turn[] {
  return lines.flatMap((line, index) => {
    const [name, said] = splitAt(line.read(), ': ');
    const isBefore = lines[index - 1]?.text.startsWith(`${learner}: `);
    if (index > 0 && isBefore === (name === learner))
      book.complain(line.place, 'The other one has to answer first.');
    if (!said) {
      book.complain(line.place, 'A turn has the form "Mia: My name is Mia. = POSS-1 NAME M-I-A".');
      return [];
    }
    const turn: Turn = { name, luId: book.readEntry(line, said), place: line.place };
    for (const below of line.lines) {
      if (below.text.startsWith('? ')) {
        turn.question = readQuestionAboutSign(below, book);
        if (turn.question.taskType)
          book.complain(below.place, 'In a dialogue, a question has one right answer.');
      } else if (below.text.startsWith('Wrong: '))
        turn.wrong = splitChoices(below.read().slice('Wrong: '.length)).map(removePeriodIfSingleSentence);
    }
    return turn;
  });
}

/** Returns the signer of each turn. */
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

/** The number of turns before the first question. */
export const QUIET_TURNS = 2;
const SIGNS_TO_ORDER = 3;
/** Few, so that the exercise doesn't hold up the dialogue. */
const WRONG_SIGN_COUNT = 2;

/**
 * Creates a dialogue. The learner is asked about the meaning of the other person's turns. Of the learner's own turns,
 * one has an exercise about the order of signs, and one about a missing sign. `getTasks` returns the possible
 * exercises of a sentence.
 */
export function makeConversation(
  { section, turns }: Conversation,
  fullConvoId: VideoId,
  luTable: Record<LuId, LuRecord>,
  book: SignBook,
  getTasks: (sign: Sign) => LuMaterial,
): ConversationLessonRecord {
  let [hasHole, hasOrder] = [false, false];
  const makeExercise = (
    { name, luId, question, wrong }: Turn,
    index: number,
  ): Partial<ConversationStepRecord> => {
    if (question)
      return { task: { taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION', mainLu: luId, ...question } };
    if (wrong) return { textOptions: wrong };
    const sign = book.get(luId)!;
    // After the last turn, the dialogue is over
    const isQuiet = index < QUIET_TURNS || index === turns.length - 1;
    if (name !== learner || isQuiet || sign.kind !== 'sentence') return {};
    const { signSequence, glossHole } = getTasks(sign);
    if (signSequence && !hasOrder && sign.gloss.split(' ').length >= SIGNS_TO_ORDER) {
      hasOrder = true;
      return { signSequence: signSequence.slice(0, WRONG_SIGN_COUNT) };
    }
    if (!glossHole || hasHole) return {};
    hasHole = true;
    return { glossHole: [glossHole].flat()[0] };
  };
  const convoFlow = turns.map(
    (turn, index): ConversationStepRecord => ({
      who: turn.name === learner ? 'USER' : 'OTHER_PERSON',
      videoId: luTable[turn.luId]!.videoId,
      ...makeExercise(turn, index),
    }),
  );
  return { title: section.title, fullConvoId, convoFlow };
}
