import type { AssetId } from '@/assets/assets';

interface Theme {
  gradient: [start: string, end: string];
  light: string;
  dark: string;
  radio: AssetId;
}

const themes = {
  sunrise: {
    gradient: ['#FF7853', '#FFCC66'],
    light: '#FFF1D6',
    dark: '#FFAC11',
    radio: 'Onb_RadioChecked_Sunrise',
  },
  ottel: {
    gradient: ['#FF6B9C', '#FFCC66'],
    light: '#FFD2E1',
    dark: '#F14F84',
    radio: 'Onb_RadioChecked_Ottel',
  },
  newLeaf: {
    gradient: ['#B8E986', '#43BB96'],
    light: '#E3F7F1',
    dark: '#43BB96',
    radio: 'Onb_RadioChecked_NewLeaf',
  },
  skyBlue: {
    gradient: ['#0C8DAE', '#4BC7E6'],
    light: '#D4F6FF',
    dark: '#4BC7E6',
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

/** Measures and colours of an answer that can be chosen. */
export const questionOptionParams = {
  heightFaceCW: 53,
  depthCW: 4,
  radiusCW: 16,
  paddingHorizontalCW: 16,
  gapCW: 12,
  distanceCW: 10,
  faceColor: 'white',
  greyColor: '#ECECEC',
  borderWidthCW: 1,
  borderWidthSelectedCW: 3,
  iconSizeCW: 22,
  levelIcon: { bars: 5, widthCW: 19, heightCW: 3, gapCW: 2 },
  text: { fontSizeFS: 15, maxFontScale: 1.2, fontFamily: 'Regular', color: '#011E2B' },
  subtext: { fontSizeFS: 13.5, maxFontScale: 1.1, fontFamily: 'Regular', color: '#9EA2AD' },
  gradientAngle: 135,
  themes: themes as Record<OptionColor, Theme>,
  radioUnchecked: 'Onb_RadioUnchecked',
  assetByIconId: new Map(iconRows.map(([iconId, , asset]) => [iconId, asset])),
  assetByIcon: new Map(iconRows.map(([, icon, asset]) => [icon, asset])),
} as const;
