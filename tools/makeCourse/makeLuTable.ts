import type { GlossToken, LuId, LuRecord } from '@/state/content/data/contentRecords';
import type { TaskType } from '@/state/tasks/taskTypes';
import type { ClipNames } from './ClipNames';
import type { Sign, SignBook } from './SignBook';

/** A row of gloss buttons has this width, in characters; every button takes its text and a margin. */
const ROW_WIDTH = 35;
const BUTTON_MARGIN = 4;

/** English words that no sign of a sentence tells: "a" or "the", "he" or "she", "do" or "did". */
const guessedWords = /\b(an?|the|s?he|his|hers?|him|did|will)\b/i;

export function makeLuTable(book: SignBook, clips: ClipNames): Record<LuId, LuRecord> {
  const records: Record<LuId, LuRecord> = {};
  for (const sign of book.getAll())
    records[sign.id] = { videoId: clips.get(sign.gloss), ...describe(sign, book) };
  return records;
}

function describe(sign: Sign, book: SignBook): LuRecord {
  switch (sign.kind) {
    case 'letter':
      return { isLetter: true };
    case 'number':
      return { isNumber: true };
    case 'spelled':
      return { isFingerspelled: true };
    case 'word':
      return { ...getTexts(sign), gloss: sign.gloss, isWord: true };
    case 'sentence':
      return {
        ...getTexts(sign),
        gloss: sign.gloss,
        glossLUs: getGlossLUs(sign, book),
        ...getTaskRules(sign),
      };
  }
}

function getTexts({ id, texts }: Sign): LuRecord {
  if (texts.length > 1) return { translations: texts };
  return texts[0] === id ? {} : { translation: texts[0] };
}

export function getGlossLUs(sign: Sign, book: SignBook): Record<GlossToken, LuId> {
  return Object.fromEntries([...book.getParts(sign)].map(([token, part]) => [token, part.id]));
}

/** Which tasks can be solved with this sentence. */
function getTaskRules(sign: Sign): LuRecord {
  const avoid: TaskType[] = [];
  const canBeOrdered = !hasTwins(sign.gloss) && fitsOnButtons(sign.gloss);
  if (!canBeOrdered) avoid.push('SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE');
  const english = sign.texts[0]!;
  if (hasTwins(english) || guessedWords.test(english))
    avoid.push('SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS');
  return {
    isSentence: true,
    ...(canBeOrdered && { addGlossButtons: true }),
    ...(avoid.length > 0 && { avoid }),
  };
}

/** Every word gets one button, so a text that needs a word twice can't be put together. */
function hasTwins(text: string): boolean {
  const words = text
    .toLowerCase()
    .replace(/[?!.,]/g, '')
    .split(' ');
  return new Set(words).size < words.length;
}

/** Buttons are dealt out to two rows at random; they must all find room. */
function fitsOnButtons(gloss: string): boolean {
  const widths = gloss.split(' ').map((token) => token.length + BUTTON_MARGIN);
  const total = widths.reduce((sum, width) => sum + width, 0);
  return total + Math.max(...widths) <= 2 * ROW_WIDTH;
}
