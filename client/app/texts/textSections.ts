import { build } from '@/platform/device/build';
import { getCountChar } from '@/state/basics/strings';

/** A styled part of a text. Inherits the styles that it doesn't set. */
export interface TextSection {
  text: string;
  /** React key. */
  key: string | number;
  color?: string;
  fontFamily?: string;
  fontWeight?: 500 | 600;
  textDecorationLine?: string;
  textDecorationStyle?: 'solid';
  /** Opened in the in-app browser when the section is pressed. */
  link?: string;
}

export type TextPiece = string | TextSection;

export interface BoldLevelCombo {
  fontFamily: string;
  fontWeight: 500 | 600;
}

const BOLD_LEVEL_OF_STARRED_TEXT = 4;
const LINK_COLOR = '#8fc3fb';

const comboByBoldLevel = new Map<number, BoldLevelCombo>([
  [1, { fontFamily: 'Light', fontWeight: 500 }],
  [2, { fontFamily: 'Regular', fontWeight: 500 }],
  [2.5, { fontFamily: 'Light', fontWeight: 600 }],
  [3, { fontFamily: 'Medium', fontWeight: 500 }],
  [3.5, { fontFamily: 'Regular', fontWeight: 600 }],
  [4, { fontFamily: 'SemiBold', fontWeight: 500 }],
  [4.5, { fontFamily: 'Medium', fontWeight: 600 }],
  [5, { fontFamily: 'Bold', fontWeight: 500 }],
]);

const boldLevelByFontFamily = new Map([
  ['light', 1],
  ['Light', 1],
  ['normal', 2],
  ['Regular', 2],
  ['bold', 3],
  ['Medium', 3],
  ['bolder', 4],
  ['SemiBold', 4],
  ['boldest', 5],
  ['Bold', 5],
]);

export function fontFamilyToBoldLevel(fontFamily: string): number | undefined {
  return boldLevelByFontFamily.get(fontFamily);
}

/** Returns the font for a bold level. Phones round half levels up, because they can't synthesize weights. */
export function getBoldLevelCombo(boldLevel?: number | null): BoldLevelCombo | undefined {
  if (!boldLevel) return undefined;
  return comboByBoldLevel.get(build.isWeb ? boldLevel : Math.ceil(boldLevel));
}

/** Makes text between two stars bold. Returns other texts unchanged. */
export function addBoldTextSections<Text>(
  text: Text,
  boldLevel: number | string = BOLD_LEVEL_OF_STARRED_TEXT,
): Text | TextSection[] {
  if (typeof text !== 'string' || getCountChar(text, '*') < 2) return text;
  const level =
    typeof boldLevel === 'string'
      ? (fontFamilyToBoldLevel(boldLevel) ?? BOLD_LEVEL_OF_STARRED_TEXT)
      : boldLevel;
  return text
    .split('*')
    .map((segment, index) =>
      index % 2 === 0 ? { text: segment, key: index } : addStyledText(segment, level),
    );
}

export function addStyledText(
  text: string,
  boldLevelOrFontFamily?: number | string,
  color?: string,
  isStruckThrough?: boolean,
): TextSection {
  const font =
    typeof boldLevelOrFontFamily === 'number'
      ? getBoldLevelCombo(boldLevelOrFontFamily)
      : boldLevelOrFontFamily && { fontFamily: boldLevelOrFontFamily };
  return {
    text,
    key: text,
    ...(color && { color }),
    ...font,
    ...(isStruckThrough && { textDecorationLine: 'line-through', textDecorationStyle: 'solid' }),
  };
}

export function addUrl(
  text: string,
  url: string,
  textDecorationLine?: string,
  color: string = LINK_COLOR,
  isBold?: boolean,
): TextSection {
  return {
    text,
    key: text,
    color,
    fontFamily: isBold ? 'bold' : 'normal',
    ...(textDecorationLine && { textDecorationLine }),
    link: url,
  };
}
