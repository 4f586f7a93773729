import { build } from '@/platform/device/build';
import { getCountChar } from '@/state/basics/strings';
import { settings } from '@/state/core/settings';
import type { GlossToken } from './data/contentRecords';
import type { LanguageUnit } from './LanguageUnit';

/** Whether a text, or one of the texts of a unit, is spelled letter by letter: "M-I-A", "E-L 7". */
export function getIfLooksLikeFingerspelling(thing: string | LanguageUnit): boolean {
  if (typeof thing === 'string') return isFingerspelled(thing);
  if (thing?.objectType !== 'LanguageUnit') throw new Error('7f9abdd');
  return [thing.getTranslation(), thing.id, thing.getCustomGloss()].some(
    (text) => !!text && isFingerspelled(text),
  );
}

function isFingerspelled(text: string): boolean {
  if (!text.includes('-')) return false;
  if (!text.includes(' ')) return isFingerspelledWord(text);
  const words = text.split(' ').filter((word) => {
    if (!word) console.warn(`Two spaces in a row in "${text}"`);
    return word && !/^[0-9]+$/.test(word);
  });
  return words.length > 0 && words.every(isFingerspelledWord);
}

/** Nothing but capital letters and hyphens, with one hyphen fewer than letters. */
function isFingerspelledWord(word: string): boolean {
  const hyphenCount = getCountChar(word, '-');
  if (hyphenCount === 0 || word.length !== 2 * hyphenCount + 1) return false;
  return [...word].filter(isCapitalLetter).length === hyphenCount + 1;
}

function isCapitalLetter(char: string): boolean {
  return char !== char.toLowerCase();
}

/** The gloss as it is shown. One with a ":" comes from an annotation tool and loses its notes. */
export function cleanGlossStr(text: string): string {
  if (!text) return text;
  if (!text.includes(':')) return text.trim();
  const withoutNotes = text
    .replace(/\([^()]*:[^()]*\)/g, '')
    .replaceAll('  ', ' ')
    .replaceAll('#', '')
    .replaceAll('(down)', '');
  return removeSpaceLikeCharsFromStartAndEnd(withoutNotes).trim();
}

export function removeSpaceLikeCharsFromStartAndEnd(text: string): string {
  return text.replace(/^[ \t]+|[ \t]+$/g, '');
}

/** "I want coffee." is shown as "I want coffee", a text of two sentences keeps its full stop. */
export function removePeriodIfSingleSentence(text: string): string {
  const start = text.slice(0, -1);
  return text.endsWith('.') && !/[.?!]/.test(start) ? start : text;
}

export function isPunctOnlyGlossToken(token: GlossToken): boolean {
  return typeof token === 'string' && /^[?!.,]+$/.test(token.trim());
}

/** The token without the punctuation at its end. */
export function normalizeGlossToken(token: GlossToken): string {
  if (typeof token !== 'string') return '';
  return token
    .trim()
    .replace(/\s*[?!.,]+$/, '')
    .trim();
}

/** For a button: a comma would tell where in the sentence the sign stands. */
export function removeCommaAtEnd(token: GlossToken): string {
  return token.replace(/,$/, '');
}

/** The sign in a word of a gloss: without its punctuation, its repetition and where it moves. "HELP-me," is HELP. */
export function getPlainSign(token: GlossToken): string {
  return token
    .replace(/[?!.,]+$/, '')
    .replace(/\+\+$/, '')
    .replace(/(-[a-z]+)+$/, '');
}

/** Where the sign stands in the gloss as a word of its own, or -1: ME is no part of SOMETIMES, nor 1 of IX-1. */
export function findSignInGloss(gloss: string, sign: GlossToken): number {
  const isBetweenWords = (start: number): boolean =>
    /^$|\s$/.test(gloss.slice(0, start)) && /^($|[\s?!.,])/.test(gloss.slice(start + sign.length));
  let start = gloss.indexOf(sign);
  while (start >= 0 && !isBetweenWords(start)) start = gloss.indexOf(sign, start + 1);
  return start;
}

/** Joins a "?" that stands alone onto the sign before it. */
export function foldTrailingPunctTokens(tokens: GlossToken[]): GlossToken[] {
  const folded: GlossToken[] = [];
  for (const token of tokens) {
    if (folded.length > 0 && isPunctOnlyGlossToken(token)) {
      folded[folded.length - 1] = `${folded[folded.length - 1]} ${token}`.trim();
    } else {
      folded.push(token);
    }
  }
  return folded;
}

/** The field of that name for the interface language ("glossNorwegianNN"), else the plain one ("gloss"). */
export function extractLangParam<Key extends string, Value>(
  object: { [Name in Key]?: Value },
  name: Key,
): Value | undefined {
  if (build.isDev && !object) throw new Error('816f054c92');
  if (build.isDev && typeof name !== 'string') throw new Error('2cc90a8743');
  return (object as Record<string, Value | undefined>)[name + settings.language] || object[name];
}

globalThis.getIfLooksLikeFingerspelling = getIfLooksLikeFingerspelling;
