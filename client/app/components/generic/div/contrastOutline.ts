import type { DivStyle } from './DivProps';

/** Contrast themes remove the background by which a card or a sheet is seen, and show this line instead. */
export const contrastOutline = {
  outlineColor: 'transparent',
  outlineStyle: 'solid',
  outlineWidth: 1,
  outlineOffset: -1,
} satisfies DivStyle;
