import { getLU } from '@/state/content/languageUnits';
import { findWord, getGlosses } from '../lexicon/lexicon';

/** Returns the glosses of a file, or signs separated by semicolons, which can be named in English: "mother", "Thank you". */
export function findGlosses(wanted: string): string[] {
  return wanted.endsWith('.txt')
    ? getGlosses(wanted)
    : wanted.split(';').map((name) => findGloss(name.trim()));
}

function findGloss(name: string): string {
  const isKnown = (gloss: string) => gloss.split(/\s+/).every((word) => findWord(word).sign);
  const english = name[0]?.toUpperCase() + name.slice(1);
  const candidates = [name, name.toUpperCase(), getLU(name)?.getGloss(), getLU(english)?.getGloss()];
  return candidates.find((gloss) => gloss && isKnown(gloss)) ?? name;
}
