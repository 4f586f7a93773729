import type { DivStyle } from './DivProps';

type Key = keyof DivStyle;

/** What places an element among its neighbours. */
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

/** What only letters have. */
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

/** For what lies within a box and shall not stick out of its round corners. */
export const getRadii = (style: DivStyle): DivStyle => split(style, radiusKeys)[0];

/** For an element of two boxes: the style of the outer one and that of the inner one. */
export const splitOffPlacement = (style: DivStyle) => split(style, placementKeys);

/** For a text within a box: the style of the text and that of the box. */
export const splitOffLetters = (style: DivStyle) => split(style, letterKeys);
