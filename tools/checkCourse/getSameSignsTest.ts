import type { GlossToken, LuId } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getStems } from './sameMeaning';

/** Words without a sign. */
const unsigned = /\b(a|an|the|to)\b ?/g;

/** Returns a test whether two English sentences are signed alike: "I feel alone", "I feel isolated". */
export function getSameSignsTest(
  alike: GlossToken[][],
  signs: Record<LuId, LanguageUnit>,
): (text: string, other: string) => boolean {
  const groupsBySign = new Map(alike.flatMap((group) => group.map((sign) => [sign, group[0]!] as const)));
  const groups = Object.values(signs).flatMap((lu) => {
    const group = lu.getIfWord() && groupsBySign.get(getPlainSign(lu.getCustomGloss() ?? ''));
    return group
      ? lu.getAllAnswersDeemedCorrect().map((text) => [getStems(text).join(' '), group] as const)
      : [];
  });
  groups.sort(([a], [b]) => b.length - a.length);
  const describe = (text: string) => {
    const words = ` ${getStems(text).join(' ')} `.replace(unsigned, '');
    return groups.reduce((rest, [phrase, group]) => rest.replaceAll(` ${phrase} `, ` ${group} `), words);
  };
  return (text, other) => describe(text) === describe(other);
}
