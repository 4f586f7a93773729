import { getPreMadeCollectionsArr } from '@/state/collections/getPreMadeCollections';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { PRE_BUILD_TIME_CHECK_INTERVAL, PRE_CACHE_PREFIX_LENGTHS } from './searchParams';
import { getWordStarts, normalizeText } from './textMatch';

/** The signs of the dictionary, sorted by the length of their translation. */
let searchOrder: LanguageUnit[] = [];
/** Signs without sentences, by translation and by other words. Built lazily. */
let signsByName: Map<string, LanguageUnit[]> | undefined;
/** Number of signs in the index so far. */
let filedCount = 0;
/** The interface language in which translations were last normalized. */
let normalizedLanguage = '';

/** Builds the lists of searchable signs and collections, unless they exist. A log-out clears them. */
export function setupSets(): void {
  if (gState.signSetForSearch && gState.collectionSetForSearch) return;
  const all = getLUsAsArr();
  searchOrder = sortByLength(
    all.filter((lu) => !lu.getIfToAvoidInDictionary()),
    (lu) => lu.getTranslation(),
  );
  gState.signSetForSearch = new Set(searchOrder);
  gState.collectionSetForSearch = new Set(
    sortByLength(getPreMadeCollectionsArr(), (collection) => collection.getTitle()),
  );
  if (normalizedLanguage !== settings.language) for (const lu of all) lu.translationsNormalized = undefined;
  normalizedLanguage = settings.language;
  for (const lu of all) getNormalizedTranslations(lu);
  filedCount = 0;
  signsByName = undefined;
}

export function getSignsByName(): Map<string, LanguageUnit[]> {
  if (signsByName) return signsByName;
  signsByName = new Map();
  for (const lu of searchOrder) {
    if (lu.getIfSentence()) continue;
    for (const name of [...getNormalizedTranslations(lu), ...(lu.otherWords ?? [])]) {
      signsByName.set(name, [...(signsByName.get(name) ?? []), lu]);
    }
  }
  return signsByName;
}

/** Sorts by text length, stable. A bucket sort, because it sorts thousands of items during the first keystroke. */
function sortByLength<Thing>(things: Thing[], getText: (thing: Thing) => string | undefined): Thing[] {
  const byLength: Thing[][] = [];
  for (const thing of things) {
    const length = getText(thing)?.length ?? 0;
    byLength[length] ??= [];
    byLength[length].push(thing);
  }
  return byLength.flat();
}

/** Returns the cached normalized translations. Patches of the course clear them. */
export function getNormalizedTranslations(lu: LanguageUnit): string[] {
  lu.translationsNormalized ??= lu.getTranslations().map(normalizeText);
  return lu.translationsNormalized;
}

export function getSignsNotYetFiled(): LanguageUnit[] {
  return searchOrder.slice(filedCount);
}

/**
 * Adds signs to an index by the first letters of their words, so that the first keystrokes of a query are fast. Stops
 * after about `chunkMs`. Returns whether the index is complete.
 */
export async function doSearchChunk({ chunkMs }: { chunkMs: number }): Promise<{ done: boolean }> {
  try {
    setupSets();
    const startMs = Date.now();
    while (filedCount < searchOrder.length) {
      fileUnderFirstLetters(searchOrder[filedCount]!);
      filedCount++;
      const looksAtClock = filedCount % PRE_BUILD_TIME_CHECK_INTERVAL === 0;
      if (looksAtClock && Date.now() - startMs >= chunkMs) break;
    }
    return { done: filedCount >= searchOrder.length };
  } catch (error) {
    report('doSearchChunk', error);
    return { done: true };
  }
}

function fileUnderFirstLetters(lu: LanguageUnit): void {
  const { signResultsByQuery } = gState;
  for (const text of [...getNormalizedTranslations(lu), ...(lu.otherWords ?? [])].flatMap(getWordStarts)) {
    for (const length of PRE_CACHE_PREFIX_LENGTHS) {
      if (length > text.length) continue;
      const letters = text.slice(0, length);
      const filed = signResultsByQuery.get(letters);
      if (filed) filed.add(lu);
      else signResultsByQuery.set(letters, new Set([lu]));
    }
  }
}
