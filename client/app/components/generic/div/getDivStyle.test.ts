import { contrast } from '@/platform/device/contrast';
import { screen } from '@/platform/device/screen';
import type { DivProps, DivStyle } from './DivProps';
import { getDivStyle } from './getDivStyle';

// The reference screen: one width unit is one pixel.
test.each<[string, DivProps, DivStyle]>([
  ['zero counts for a height, not for a margin', { heightCW: 0, marginTopCW: 0 }, { height: 0 }],
  ['width units win over pixels', { widthCW: 20, widthNum: 30 }, { width: 20 }],
  ['a size preset wins over both', { widthCW: 20, sizeCW: 40 }, { width: 40, height: 40 }],
  [
    'a side wins over its pair',
    { marginHorizontalNum: 8, marginLeftNum: 2 },
    { marginLeft: 2, marginRight: 8 },
  ],
  [
    'the missing side follows from the ratio',
    { widthNum: 100, widthToHeight: 2 },
    { width: 100, height: 50 },
  ],
  [
    'later placements win',
    { putContentCenter: true, putContentTop: true },
    { justifyContent: 'center', alignItems: 'flex-start' },
  ],
  [
    'raw entries win over placements, raw properties over raw entries',
    {
      putContentCenter: true,
      extraStyleParams: { alignItems: 'baseline', gap: 3 },
      justifyContent: 'flex-end',
    },
    { justifyContent: 'flex-end', alignItems: 'baseline', gap: 3 },
  ],
  [
    'a colour preset wins over the colour',
    { makeYellow: true, backgroundColor: 'red' },
    { backgroundColor: '#fffde0' },
  ],
  [
    'one side named: only that side has a line',
    { includeTopBorder: true },
    { borderTopWidth: 1, borderBottomWidth: 0, borderLeftWidth: 0, borderRightWidth: 0 },
  ],
  [
    'one side left out: so are all that are not named',
    { borderWidthNum: 2, includeTopBorder: false, includeLeftBorder: true },
    { borderWidth: 2, borderTopWidth: 0, borderBottomWidth: 0, borderRightWidth: 0 },
  ],
  ['a round box', { widthNum: 40, makeRound: true }, { width: 40, borderRadius: 20 }],
])('%s', (_, props, style) => {
  expect(getDivStyle(props, false)).toEqual(style);
});

test('contradictory sizes throw', () => {
  expect(() => getDivStyle({ makeRound: true }, false)).toThrow('a4434b2323');
  expect(() => getDivStyle({ heightToWidth: Number.POSITIVE_INFINITY }, false)).toThrow('912f992479');
});

test('no font scale makes a text smaller, and a tried-out one stops at the limit', () => {
  const getSize = () => getDivStyle({ fontSizeNum: 20 }, true).fontSize;
  screen.fontScale = 2;
  expect(getSize()).toBe(20);
  screen.fontScale = 1;
  globalThis.devFontScaleMultiplier = 2;
  // Such sizes come from `fs`, which has doubled them
  expect(getSize()).toBe(15);
  globalThis.devFontScaleMultiplier = undefined;
});

test('contrast themes, which remove backgrounds, show a card by its outline', () => {
  contrast.isHigh = true;
  const card = { backgroundColor: 'red', borderRadiusCW: 8 };
  expect(getDivStyle(card, false).outlineWidth).toBe(1);
  expect(getDivStyle({ ...card, borderWidthNum: 2 }, false).outlineWidth).toBeUndefined();
  contrast.isHigh = false;
});
