import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { openInAppBrowser } from '@/platform/outside/inAppBrowser';
import type { TransResult } from '@/texts/table/entries';
import type { TextPiece, TextSection } from '@/texts/textSections';
import { getReadableColor } from './getReadableColor';
import { normalizeFontFamilyKey } from './normalizeFontFamilyKey';

/** Returns the children of a text element. Sections inherit the styles that they don't set. */
export function renderText(text: TransResult | null | undefined): ReactNode {
  if (!Array.isArray(text)) return text;
  return text.map((piece, index) =>
    Array.isArray(piece) ? [index > 0 && '\n', ...piece.map(renderPiece)] : renderPiece(piece, index),
  );
}

function renderPiece(piece: TextPiece, index: number): ReactNode {
  if (typeof piece === 'string') return piece;
  const { link } = piece;
  return (
    <Text
      key={`${index} ${piece.key}`}
      style={getSectionStyle(piece)}
      role={link ? 'link' : undefined}
      onPress={link ? () => openInAppBrowser(link) : undefined}
    >
      {piece.text}
    </Text>
  );
}

function getSectionStyle(section: TextSection): TextStyle {
  const style: TextStyle = {};
  if (section.color) style.color = getReadableColor(section.color);
  if (section.fontFamily) style.fontFamily = normalizeFontFamilyKey(section.fontFamily);
  if (section.fontWeight) style.fontWeight = section.fontWeight;
  if (section.textDecorationLine) {
    style.textDecorationLine = section.textDecorationLine as TextStyle['textDecorationLine'];
    style.textDecorationStyle = section.textDecorationStyle;
  }
  return style;
}
