import type { Collection } from '@/state/collections/Collection';
import { doUserCollectionsSearchServer } from '@/state/collections/doUserCollectionsSearchServer';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { logBrowsePageSearchMaybe } from './logBrowsePageSearchMaybe';
import { offerAsCommand } from './offerAsCommand';
import { getNormalizedTranslations, getSignsNotYetFiled, setupSets } from './searchSets';
import { hasWordThatStartsWith, normalizeText } from './textMatch';

interface SearchParams {
  queryStr?: string;
  /** Others' public collections are then not asked for. */
  dontRerender?: boolean;
  /** The text is that of a result that was pressed. */
  fromResultRow?: boolean;
  /** The text came with a link. */
  fromLink?: boolean;
}

/** Finds the signs and collections for what was typed, and announces them. Called at every key; never fails. */
export function doSearch({ queryStr = '', dontRerender, fromResultRow, fromLink }: SearchParams): void {
  try {
    const query = normalizeText(queryStr);
    offerAsCommand(query, !fromLink && !fromResultRow);
    setupSets();
    if (!query && gState.activeSignResults) {
      notify('Page update');
      return;
    }
    if (query) initForQuery(query);
    notify('Page update');
    if (gState.activePage === 'BrowsePage') logBrowsePageSearchMaybe(query, Boolean(fromResultRow));
    if (!dontRerender) doUserCollectionsSearchServer(query);
  } catch (error) {
    report('doSearch', error);
  }
}

function initForQuery(query: string): void {
  const signs = sortIntoClasses(getSignCandidates(query), getNormalizedTranslations, query);
  const collections = sortIntoClasses(
    getCollectionCandidates(query),
    (collection) => [normalizeText(collection.getTitle())],
    query,
  );
  gState.activeSignResults = joinClasses(signs);
  gState.activeCollectionResults = joinClasses(collections);
  gState.signResultsByQuery.set(query, gState.activeSignResults);
  gState.collectionResultsByQuery.set(query, gState.activeCollectionResults);

  const [sign] = signs.exact;
  const isOnlyOne = signs.exact.size === 1 && signs.prefix.size === 1 && collections.exact.size === 0;
  // A link to a sign opens it, however many others there are
  const opensFirst = isOnlyOne || globalThis.getPath_native?.().includes('/sign/');
  gState.activeSearchFieldSign = (opensFirst && sign) || null;
}

/** What was found for the beginning of the query, and whatever has not been filed under its first letters yet. */
function getSignCandidates(query: string): Iterable<LanguageUnit> {
  const found = findForLongestBeginning(gState.signResultsByQuery, query);
  return found ? [...found, ...getSignsNotYetFiled()] : gState.signSetForSearch!;
}

/** The learner's own can have changed since. */
function getCollectionCandidates(query: string): Iterable<Collection> {
  const found = findForLongestBeginning(gState.collectionResultsByQuery, query);
  const candidates = found ?? gState.collectionSetForSearch!;
  return gState.authToken ? new Set([...candidates, ...gState.myCollections.values()]) : candidates;
}

function findForLongestBeginning<Found>(
  resultsByQuery: Map<string, Found>,
  query: string,
): Found | undefined {
  for (let length = query.length; length > 0; length--) {
    const found = resultsByQuery.get(query.slice(0, length));
    if (found) return found;
  }
  return undefined;
}

interface Classes<Thing> {
  exact: Set<Thing>;
  prefix: Set<Thing>;
  wordStart: Set<Thing>;
}

function sortIntoClasses<Thing>(
  candidates: Iterable<Thing>,
  getTexts: (thing: Thing) => string[],
  query: string,
): Classes<Thing> {
  const classes = { exact: new Set<Thing>(), prefix: new Set<Thing>(), wordStart: new Set<Thing>() };
  for (const thing of candidates) {
    for (const text of getTexts(thing)) {
      if (text === query) classes.exact.add(thing);
      if (text.startsWith(query)) classes.prefix.add(thing);
      else if (hasWordThatStartsWith(text, query)) classes.wordStart.add(thing);
    }
  }
  return classes;
}

function joinClasses<Thing>({ exact, prefix, wordStart }: Classes<Thing>): Set<Thing> {
  return new Set([...exact, ...prefix, ...wordStart]);
}
