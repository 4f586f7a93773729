import type { ContentTables, LuId, QuestionRecord } from '@/state/content/data/contentRecords';
import { removePeriodIfSingleSentence } from '@/state/content/glossRules';
import { getSentences } from './listChoices';
import { simplify } from './sameMeaning';

const MOST_IN_COURSE = 40;
const MOST_IN_MODULE = 50;

/** A task "What is being signed?" */
interface Question {
  luId: LuId;
  /** All options, the right one first. */
  meanings: string[];
}

/** A strategy for guessing without the clip: take the meaning with the highest score. */
type Rule = (meaning: string, others: string[]) => number;

const getWords = (text: string): Set<string> => new Set(simplify(text).split(' '));

const countSharedWords: Rule = (meaning, others) => {
  const words = getWords(meaning);
  return others.flatMap((other) => [...getWords(other)]).filter((word) => words.has(word)).length;
};

/**
 * Counts how often "What is being signed?" can be answered without the clip. `tooEasy` lists the modules above the
 * limit, with the lines whose right meaning has most in common with the others. `getPlace` returns the line of a
 * sentence.
 */
export function countGuesses(
  tables: ContentTables,
  getPlace: (luId: LuId) => string,
): { summary: string; tooEasy: string[] } {
  const modules = Object.values(tables.modules).map(({ title, lessons }) => {
    const sentences = lessons.flatMap((id) => getSentences(tables, id));
    const questions = sentences.flatMap(([luId, { textOptions }]): Question[] => {
      const { translation = luId, translations = [translation] } = tables.LUs[luId]!;
      const right = removePeriodIfSingleSentence(translations[0]!);
      return textOptions ? [{ luId, meanings: [right, ...[textOptions].flat()] }] : [];
    });
    return { title, questions, share: getShare(questions, countSharedWords) };
  });
  const all = modules.flatMap(({ questions }) => questions);
  const share = getShare(all, countSharedWords);
  const worst = modules.filter(({ share }) => share > MOST_IN_MODULE);
  const summary = [
    `${all.length} times, learners can be asked what a sentence means. Without the clip, they are right in`,
    `  ${share} % with the meaning that has most in common with the others (at most ${MOST_IN_COURSE} %, in a module ${MOST_IN_MODULE} %)`,
    `  ${getShare(all, ({ length }) => length)} % with the longest, ${getShare(all, ({ length }) => -length)} % with the shortest`,
    ...['Nobody', 'Both of them'].map((answer) => countRight(tables, answer)),
  ];
  const tooEasy = worst.map(({ title, questions, share }) => {
    const guessed = questions.filter(({ meanings }) => getChance(meanings, countSharedWords) === 1);
    const places = joinPlaces(guessed.map(({ luId }) => getPlace(luId)));
    return `${title}: ${share} % can be guessed, as in ${places}`;
  });
  if (share > MOST_IN_COURSE)
    tooEasy.push(`The course: ${share} % can be guessed. a-good-module.md tells how to mend it.`);
  return { summary: summary.join('\n'), tooEasy };
}

function getShare(questions: Question[], rule: Rule): number {
  const found = questions.reduce((sum, { meanings }) => sum + getChance(meanings, rule), 0);
  return Math.round((100 * found) / questions.length);
}

/** Returns the probability that the rule picks the first meaning. */
function getChance(meanings: string[], rule: Rule): number {
  const points = meanings.map((meaning, index) => rule(meaning, meanings.toSpliced(index, 1)));
  const most = Math.max(...points);
  return points[0] === most ? 1 / points.filter((one) => one === most).length : 0;
}

/** Returns "modules/13-Pets.md:21, 26" for two lines of a file. */
function joinPlaces(places: string[]): string {
  const split = [...new Set(places)].map((place) => place.split(':'));
  return split
    .map(([file, line], index) => (split[index - 1]?.[0] === file ? line : `${file}:${line}`))
    .join(', ');
}

function countRight(tables: ContentTables, answer: string): string {
  // By question, because a question can be in several tables
  const rightAnswers = new Map<string, QuestionRecord['customQuestionAnswer']>();
  JSON.stringify(tables, (_key, value) => {
    const { customHeader, textOptionRows, customQuestionAnswer } = (value ?? {}) as QuestionRecord;
    const options = textOptionRows?.flat() ?? [];
    if (options.includes(answer)) rightAnswers.set(`${customHeader} ${options}`, customQuestionAnswer);
    return value;
  });
  const right = [...rightAnswers.values()].filter((answers) => [answers].flat().includes(answer));
  return `"${answer}" is right in ${right.length} of ${rightAnswers.size} questions`;
}
