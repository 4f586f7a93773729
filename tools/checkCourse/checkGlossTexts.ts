import { getIfLooksLikeFingerspelling } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Complain } from './CourseBook';
import { getRepeated, quoteAll } from './sameMeaning';

/** What a row of buttons holds, and what a button needs beside its text. */
const ROW_WIDTH = 35;
const BUTTON_MARGIN = 4;

/** The gloss of a sentence with the alternatives of one sign in brackets: "IX-1 [DEAF|HEARING]". */
export function checkGlossHole(text: string, lu: LanguageUnit, complain: Complain): void {
  const section =
    typeof text === 'string' && [...text.matchAll(/\[([^\]]*)\]/g)].find((match) => match[1]!.includes('|'));
  if (!section) {
    complain(`has no alternatives in "${text}". Write them like this: "ME [LIKE|WANT] TEA".`);
    return;
  }
  const before = text.slice(0, section.index);
  const after = text.slice(section.index + section[0].length);
  const alternatives = section[1]!
    .trim()
    .split('|')
    .map((alternative) => alternative.trim());
  const [right = ''] = alternatives;
  const filled = `${before}${right}${after}`.trim();
  if (!before.trim() && !after.trim()) complain(`has nothing around the hole in "${text}".`);
  if (filled !== lu.getGloss())
    complain(`has a hole that makes "${filled}" of the gloss "${lu.getGloss()}".`);
  if (right.length + BUTTON_MARGIN > ROW_WIDTH)
    complain(`has a right alternative that is too long: "${right}".`);
  if (alternatives.some((alternative) => !alternative)) complain(`has an empty alternative in "${text}".`);
  const repeated = getRepeated(alternatives);
  if (repeated.length > 0) complain(`has the alternative ${quoteAll(repeated)} twice in "${text}".`);
}

/** Wrong buttons for a sentence whose signs are put in order. */
export function checkSignSequence(wrongTokens: string[], lu: LanguageUnit, complain: Complain): void {
  if (!Array.isArray(wrongTokens)) {
    complain('needs a list of signs for signSequence.');
    return;
  }
  const gloss = lu.getGloss() ?? '';
  const rest = getUncoveredGloss(lu);
  if (rest) complain(`can't be put in order: no sign is known for "${rest}" in its gloss "${gloss}".`);
  const usable = wrongTokens.filter(
    (token) =>
      token.length > 1 &&
      !token.includes(',') &&
      !gloss.includes(token) &&
      !getIfLooksLikeFingerspelling(token),
  );
  if (wrongTokens.length > 0 && usable.length === 0) {
    complain(`has no wrong sign to put in order that could be shown: ${quoteAll(wrongTokens)}.`);
  }
}

/** What is left of the gloss when the signs that it explains are taken out of it, one after another. */
function getUncoveredGloss(lu: LanguageUnit): string {
  const tokens = Object.keys(lu.getGlossLUs() ?? {}).filter(Boolean);
  let rest = lu.getGloss() ?? '';
  for (let before = ''; rest !== before; ) {
    before = rest;
    for (const token of tokens) rest = rest.replace(token, '');
  }
  return rest.trim();
}

/** The letters of a keyboard, with a pattern of holes or without: "ABC", "*-A-* | ABC", "ABC | hard". */
export function checkSpelling(text: string, lu: LanguageUnit, complain: Complain): void {
  const spelled = [lu.getTranslation(), lu.getGloss(), lu.id].find(
    (candidate) => candidate && hasSpelledWord(candidate),
  );
  if (!spelled) {
    complain('has nothing to spell: neither its translation, its gloss nor its id has a word like "M-I-A".');
    return;
  }
  const parts = text.replaceAll(' | hard', '').split(' | ');
  const keys = parts.at(-1)!;
  const pattern = parts.length > 1 ? parts[0]! : null;
  if (!/^[A-Z]+$/.test(keys)) complain(`needs capital letters for the keyboard in "${text}".`);
  if (pattern !== null && (pattern.length !== spelled.length || !pattern.includes('*'))) {
    complain(`has the holes "${pattern}", which don't fit "${spelled}".`);
  }
}

function hasSpelledWord(text: string): boolean {
  return text.split(' ').some((word) => getIfLooksLikeFingerspelling(word.replace(/[!?,.]/g, '')));
}
