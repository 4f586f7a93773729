import type { TextPiece, TextSection } from '@/texts/textSections';

export const languageKeys = [
  'English',
  'American',
  'British',
  'Australian',
  'English_Ind',
  'English_Paki',
  'English_SA',
  'Brazilian',
  'French',
  'German',
  'Italian',
  'Norwegian',
  'NorwegianNN',
  'SpainSpanish',
  'Russian',
  'Ukrainian',
  'Hindi',
  'Indonesian',
] as const;

export type LanguageKey = (typeof languageKeys)[number];

/** A string, the pieces of one text, or lines of sections. */
export type TransResult = string | TextPiece[] | TextSection[][];

// biome-ignore lint/suspicious/noExplicitAny: each text knows the arguments of its own placeholders
export type TextFunction = (...args: any[]) => TransResult;

/** The translations of an id. English is needed only if it differs from the id or fills a placeholder. */
export type TextEntry = { [Language in LanguageKey]?: string | TextFunction } & {
  /** Every edition needs its own text. */
  allCountriesNeeded?: true;
  /** Note for translators. */
  comment?: string;
};

export type TextGroup = Record<string, TextEntry>;
