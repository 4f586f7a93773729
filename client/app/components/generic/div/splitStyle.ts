import type { DivStyle } from './DivProps';

type Key = keyof DivStyle;

/** Styles that position an element among its siblings. */
const placementKeys: readonly Key[] = [
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'margin',
  'top',
  'bottom',
  'left',
  'right',
  'position',
  'zIndex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'alignSelf',
];

export const radiusKeys = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

/** Styles that apply to text only. */
const letterKeys: readonly Key[] = [
  'color',
  'fontSize',
  'lineHeight',
  'fontFamily',
  'fontWeight',
  'fontStyle',
  'textAlign',
  'textDecorationLine',
  'textTransform',
  'letterSpacing',
  'whiteSpace',
];

function split(style: DivStyle, keys: readonly Key[]): [chosen: DivStyle, others: DivStyle] {
  const chosen: Record<string, unknown> = {};
  const others = { ...style };
  for (const key of keys) {
    if (style[key] === undefined) continue;
    chosen[key] = style[key];
    delete others[key];
  }
  return [chosen, others];
}

/** Returns the corner radii of a style, for layers that must stay within round corners. */
export const getRadii = (style: DivStyle): DivStyle => split(style, radiusKeys)[0];

/** Returns the styles of the outer and of the inner box. */
export const splitOffPlacement = (style: DivStyle) => split(style, placementKeys);

/** Returns the styles of a text and of the box around it. */
export const splitOffLetters = (style: DivStyle) => split(style, letterKeys);
