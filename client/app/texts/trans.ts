import { build } from '@/platform/device/build';
import { addStandardArg, doEval } from '@/state/core/evalsObj';
import { settings } from '@/state/core/settings';
import { getItem } from '@/state/storage/keyValueStore';
import { clientTranslations, type TextArgs, type TextId, type TextOf, type TextWithStarsOf } from './table';
import {
  type LanguageKey,
  languageKeys,
  type TextEntry,
  type TextGroup,
  type TransResult,
} from './table/entries';
import { addBoldTextSections } from './textSections';

/** Where a language takes the texts that it lacks. Without an entry: from the id, which is readable English. */
const fallbackLanguages: { [Language in LanguageKey]?: LanguageKey } = {
  American: 'English',
  British: 'English',
  Australian: 'English',
  English_Ind: 'English',
  English_Paki: 'English',
  English_SA: 'English',
  SpainSpanish: 'English',
  NorwegianNN: 'Norwegian',
};

const englishVariants = new Set<LanguageKey>([
  'English',
  'American',
  'British',
  'Australian',
  'English_Ind',
  'English_Paki',
  'English_SA',
]);

/** The entries of all groups by text id. A later group wins for an id that stands in two. */
export const transObj: Record<string, TextEntry> = Object.create(null);

function fillIndex(): void {
  for (const id of Object.keys(transObj)) delete transObj[id];
  for (const group of Object.values(clientTranslations)) Object.assign(transObj, group);
}

/** The interface text for an English source text, in the chosen language. What stands between two stars is bold. */
export function trans<Id extends TextId>(id: Id, ...args: TextArgs<Id>): TextWithStarsOf<Id> {
  return addBoldTextSections(getRawTrans(id, ...args)) as TextWithStarsOf<Id>;
}

/** The same with its stars, for callers that make bold sections themselves. */
export function getRawTrans<Id extends TextId>(id: Id, ...args: TextArgs<Id>): TextOf<Id> {
  return lookUp(id, args) as TextOf<Id>;
}

/**
 * What to show for an English text of the course: its translation where the table has one, else the text itself. In
 * English it always is the text itself, even if an interface text with the same id has been reworded.
 */
export function getExtraTranslation(text: string): string;
export function getExtraTranslation(text: string | null | undefined): string | null | undefined;
export function getExtraTranslation(text: string | null | undefined): string | null | undefined {
  if (!text || getIfLanguageIsEnglishVariant() || !transObj[text]) return text;
  const translation = lookUp(text, []);
  return typeof translation === 'string' ? translation : text;
}

function lookUp(id: string, args: unknown[]): TransResult {
  captureLookUp(id, args);
  if (typeof id !== 'string') throw new Error(`text !== 'string'\n${JSON.stringify(id)}`);
  const language = settings.language as LanguageKey;
  const isEnglish = getIfLanguageIsEnglishVariant(language);
  const entry = transObj[id];
  if (!entry) return build.isDev && !isEnglish ? `${id} [untranslated]` : id;

  const ownValue = getValue(id, entry, language);
  const fallback = fallbackLanguages[language];
  const value = (!ownValue && fallback ? getValue(id, entry, fallback) : ownValue) ?? getFunction(entry);
  const text = typeof value === 'function' ? value(...args) : value;
  if (text === undefined || text === null) return id;
  return doEval('trans', text) || text;
}

/** An id is readable English, but not when its placeholders are empty. */
function getFunction({ English }: TextEntry): TextEntry['English'] {
  return typeof English === 'function' ? English : undefined;
}

function getValue(id: string, entry: TextEntry, language: LanguageKey): TextEntry[LanguageKey] {
  const override = globalThis.devTransOverrides?.[id]?.[language];
  return typeof override === 'string' ? override : entry[language];
}

/** Hook code can record which texts are looked up while a box is drawn. */
function captureLookUp(id: string, moreArgs: unknown[]): void {
  const { activeBoxId, transArrsByBoxId } = globalThis;
  if (activeBoxId) transArrsByBoxId?.[activeBoxId]?.push({ id, moreArgs });
}

export function getIfLanguageIsEnglishVariant(language?: string): boolean {
  const key = (language || settings.language) as LanguageKey;
  if (!languageKeys.includes(key)) throw new Error(`2f2879a, ${key}`);
  return englishVariants.has(key);
}

/** Replaces whole groups by those that the server sent. Ids that only an old group held are no longer found. */
export function applyTransOverwrites(transOverwrites: Record<string, TextGroup>): void {
  Object.assign(clientTranslations, transOverwrites);
  fillIndex();
}

const DEV_OVERRIDES_KEY = 'dev_transOverrides_v1';

/** Development builds can replace single texts by those in the store. */
function readDevOverrides(): Record<string, Record<string, string>> {
  let stored: string | null = null;
  try {
    stored = getItem(DEV_OVERRIDES_KEY);
  } catch (error) {
    console.log('loadDevTransOverrides: getItem failed', error);
  }
  try {
    const overrides: unknown = JSON.parse(stored || '{}');
    if (typeof overrides === 'object' && overrides)
      return overrides as Record<string, Record<string, string>>;
  } catch (error) {
    console.log('loadDevTransOverrides: JSON parse failed', error);
  }
  return {};
}

fillIndex();
addStandardArg('transObj', transObj);
addStandardArg('clientTranslations', clientTranslations);
if (build.isDev) {
  globalThis.devTransOverridesKey = DEV_OVERRIDES_KEY;
  globalThis.devTransOverrides ??= readDevOverrides();
}
globalThis.trans = trans;
globalThis.getExtraTranslation = getExtraTranslation;
globalThis.applyTransOverwrites = applyTransOverwrites;
