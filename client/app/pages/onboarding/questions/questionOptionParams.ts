import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';

interface Theme {
  gradient: [start: string, end: string];
  light: string;
  dark: string;
  radio: AssetId;
}

const themes = {
  sunrise: {
    gradient: [palette.coral.main, palette.yellow.main],
    light: '#FFF1D6',
    dark: palette.yellow.dark,
    radio: 'Onb_RadioChecked_Sunrise',
  },
  ottel: {
    gradient: [palette.pink.main, palette.yellow.main],
    light: '#FFD2E1',
    dark: palette.pink.dark,
    radio: 'Onb_RadioChecked_Ottel',
  },
  newLeaf: {
    gradient: ['#B8E986', palette.green.main],
    light: palette.green.light,
    dark: palette.green.main,
    radio: 'Onb_RadioChecked_NewLeaf',
  },
  skyBlue: {
    gradient: [palette.blue.dark, palette.blue.main],
    light: palette.blue.light,
    dark: palette.blue.main,
    radio: 'Onb_RadioChecked_SkyBlue',
  },
} satisfies Record<string, Theme>;

export type OptionColor = keyof typeof themes;

const iconRows: [iconId: string, icon: string, asset: AssetId][] = [
  ['WhyHere_Family', 'hearts', 'Onb_Icon_FamilyMember'],
  ['WhyHere_Work', 'briefcase', 'Onb_Icon_AtWork'],
  ['WhyHere_Education', 'graduationHat', 'Onb_Icon_Education'],
  ['WhyHere_DeafMyself', 'hand', 'Onb_Icon_DeafMyself'],
  ['WhyHere_Connect', 'people', 'Onb_Icon_ConnectPeople'],
  ['WhyHere_Fun', 'sparkles', 'Onb_Icon_ForFun'],
];

/** Sizes and colours of `NilaQuestionOption`. */
export const questionOptionParams = {
  heightFaceCW: 53,
  depthCW: 4,
  radiusCW: 16,
  paddingHorizontalCW: 16,
  gapCW: 12,
  distanceCW: 10,
  faceColor: 'white',
  greyColor: palette.line,
  borderWidthCW: 1,
  borderWidthSelectedCW: 3,
  iconSizeCW: 22,
  levelIcon: { bars: 5, widthCW: 19, heightCW: 3, gapCW: 2 },
  text: { fontSizeFS: 15, maxFontScale: 1.2, fontFamily: 'Regular', color: palette.headline },
  subtext: { fontSizeFS: 13.5, maxFontScale: 1.1, fontFamily: 'Regular', color: '#9EA2AD' },
  gradientAngle: 135,
  themes: themes as Record<OptionColor, Theme>,
  radioUnchecked: 'Onb_RadioUnchecked',
  assetByIconId: new Map(iconRows.map(([iconId, , asset]) => [iconId, asset])),
  assetByIcon: new Map(iconRows.map(([, icon, asset]) => [icon, asset])),
} as const;
