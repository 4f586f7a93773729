import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';
import type { SelfRating } from '@/state/progress/records/completions';
import type { TextId } from '@/texts/table';

interface RatingOption {
  rating: SelfRating;
  label: TextId;
  iconInactive: AssetId;
  iconActive: AssetId;
}

const options: RatingOption[] = [
  { rating: 1, label: 'Not really', iconInactive: 'RepFaceSadGrey', iconActive: 'RepFaceSadColor' },
  { rating: 2, label: 'Sort of', iconInactive: 'RepFaceMediumGrey', iconActive: 'RepFaceMediumColor' },
  { rating: 3, label: 'Very well', iconInactive: 'RepFaceHappyGrey', iconActive: 'RepFaceHappyColor' },
];

const dogs: AssetId[] = [
  'Illustration_Dog_Neutral',
  'Illustration_Dog_Happy1',
  'Illustration_Dog_Happy2',
  'Illustration_Dog_Curious',
];

export const repetitionWithCardsParams = {
  backgroundColor: '#FBFBFB',
  question: {
    header: { textId: 'Do you know this sign?', color: '#0EAF7E', fontSizeFS: 17, marginBottomCW: 12 },
    word: { fontSizeFS: 20, color: '#353535' },
    button: { textId: 'Show me', backgroundColor: palette.blue.main },
  },
  dog: { sourceIdOptions: dogs, heightFraction: 0.22, bottomOffsetCW: 80 },
  greenVector: {
    sourceId: 'GreenVector',
    heightToWidth: 197 / 390,
    offsetFromDogCenterCW: -15,
    maxWidthToHeight: 0.7,
  },
  answer: {
    /** Fraction of the lesson area's height. */
    heightFractionSign: 0.6,
    question: {
      textId: 'How well did you remember this?',
      fontSizeFS: 18,
      color: '#13171A',
      marginTopCW: 24,
      marginBottomCW: 20,
    },
  },
  ratingOptions: {
    options,
    gapCW: 16,
    sizeIconCW: 42,
    fontSizeFS: 13,
    marginTopTextCW: 8,
    ring: {
      paddingCW: 10,
      borderWidthCW: 3,
      backgroundColorInner: '#FBFBFB',
      colors: ['#FF9F7A', palette.coral.main],
    },
    colorLabel: '#686D73',
    colorLabelSelected: '#13171A',
  },
  autoAdvanceDelayMs: 1500,
} as const;
