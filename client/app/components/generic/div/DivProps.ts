import type { ReactNode } from 'react';
import type {
  GestureResponderEvent,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  TextStyle,
  ViewProps,
} from 'react-native';
import type { AssetId } from '@/assets/assets';
import type { HapticId } from '@/platform/touch/haptics';
import type { TextId } from '@/texts/table';
import type { TransResult } from '@/texts/table/entries';
import type { ClickableProps, PressLabelProps } from '../Clickable';
import type { PictureSource } from './DivPicture';
import type { LocateSelfProps } from './LocateSelf';

/** React Native styles, and a few for browsers only. */
export type DivStyle = TextStyle & {
  whiteSpace?: 'nowrap';
  justifySelf?: 'center';
  userSelect?: 'none' | 'auto' | 'text';
};

/** Lengths in CW, which grow with the screen, or in pixels (Num). CW wins. Zero means "not set" by default. */
type Lengths<Name extends string> = { [Key in `${Name}${'CW' | 'Num'}`]?: number };
type LengthsWhereZeroCounts<Name extends string> = Lengths<Name>;

type Sides = '' | 'Vertical' | 'Horizontal' | 'Left' | 'Right' | 'Top' | 'Bottom';
type Corners = 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight';

interface IdentityProps {
  /** Render nothing. */
  hide?: boolean;
  /** Unique in the code. Developer tools show it. */
  divId?: string;
  divIdExtra?: string;
  /** Presses don't offer the `divId` to developers. */
  isCopyButton?: boolean;
}

interface TextProps {
  /** Shown untranslated. With null, the element is an empty text. */
  text?: TransResult | null;
  /** An English interface text, translated when shown. */
  textId?: TextId;
  /** Bold level of text between two stars. */
  boldLevelHighlightedSegments?: number;
  color?: string;
  fontSizeNum?: number;
  fontSizeFS?: number;
  lineHeightFS?: number;
  /** Highest system font scale that enlarges the text. Defaults to 1.5. */
  maxFontScale?: number;
  fontFamily?: string | number;
  /** From 1 to 5, in steps of 0.5. */
  boldLevel?: number;
  makeBold?: boolean;
  makeBolder?: boolean;
  makeBoldest?: boolean;
  fontWeight?: TextStyle['fontWeight'];
  textAlignCenter?: boolean;
  letterSpacing?: number;
  noWrap?: boolean;
  numberOfLines?: number;
  /** Break the text into lines of about the same length. */
  balanceLines?: boolean;
  balanceLinesMaxWidthCW?: number;
  balanceLinesMaxWidthNum?: number;
}

interface PictureProps {
  sourceId?: AssetId;
  source?: PictureSource;
  /** The children lie over the picture. */
  putImageAsBackground?: boolean;
}

interface SizeProps
  extends LengthsWhereZeroCounts<'height' | 'width'>,
    Lengths<'maxWidth' | 'minWidth' | 'maxHeight' | 'minHeight'> {
  /** Share of the available height. Zero counts. */
  heightFraction?: number;
  sizeCW?: number;
  sizeNum?: number;
  heightAndWidthCW?: number;
  heightAndWidthNum?: number;
  makeScreenSize?: boolean;
  makeNonNavbarSize?: boolean;
  makeNonTopBarSize?: boolean;
  makeNonKeyboardSize?: boolean;
  /** The whole width, or that share of it. */
  makeScreenWidth?: boolean | number;
  makeStandardWidth?: boolean;
  standardWidthFraction?: number;
  makeMainIllustrationSize?: boolean;
  illustrationSizeFraction?: number;
  makeButtonWidth?: boolean;
  /** Computes the missing side from the given one. */
  widthToHeight?: number;
  heightToWidth?: number;
}

interface SpacingProps extends Lengths<`${'margin' | 'padding'}${Sides}`>, Lengths<'gap'> {}

interface PlacementProps extends LengthsWhereZeroCounts<'top' | 'left' | 'right'> {
  putSelfCenterHorizontal?: boolean;
  putSelfCenter?: boolean;
  putContentCenter?: boolean;
  putContentTopCenter?: boolean;
  putContentLeft?: boolean;
  putContentRight?: boolean;
  putContentTop?: boolean;
  putContentBottom?: boolean;
  putContentTopLeft?: boolean;
  putContentTopRight?: boolean;
  putContentBottomLeft?: boolean;
  putContentBottomRight?: boolean;
  putContentTopAndBottom?: boolean;
  putContentLeftAndRight?: boolean;
  /** Flexible space before the element moves it to the right end of its row. */
  putSelfLeft?: boolean;
  /** Flexible space after the element keeps it at the left end of its row. */
  putSelfRight?: boolean;
  putSelfTop?: boolean;
  putSelfBottom?: boolean;
  /** Flexible space on both sides centers the element on the screen. */
  putSelfFlexGrowSandwitch?: boolean;
  /** True means "row". */
  flexDirection?: boolean | TextStyle['flexDirection'];
  /** True means "wrap". */
  flexWrap?: boolean | TextStyle['flexWrap'];
  /** True means 1. */
  flexGrow?: boolean | number;
  alignItems?: TextStyle['alignItems'];
  justifyContent?: TextStyle['justifyContent'];
  position?: TextStyle['position'];
  zIndex?: number;
  overflow?: TextStyle['overflow'];
  pointerEvents?: ViewProps['pointerEvents'];
}

interface ColorAndBorderProps
  extends Lengths<'borderWidth' | 'borderInset' | 'maxBorderWidth'>,
    LengthsWhereZeroCounts<`borderRadius${'' | Corners | 'Top' | 'Bottom'}`> {
  backgroundColor?: string;
  makeYellow?: boolean;
  makeBlue?: boolean;
  makeGreen?: boolean;
  makeWhite?: boolean;
  /** A new random light color at every render. */
  makeRandomColor?: boolean;
  borderColor?: string;
  borderBottomWidthCW?: number;
  includeLeftBorder?: boolean;
  includeRightBorder?: boolean;
  includeTopBorder?: boolean;
  includeBottomBorder?: boolean;
  makeRound?: boolean;
  boxShadow?: TextStyle['boxShadow'];
  shadowType?: 'DROP-UP';
  /** Background colours, top to bottom. */
  topDownGradient?: string[];
  leftRightGradient?: string[];
  gradientLocations?: number[];
  /** Points relative to the box, from 0 to 1. Values outside that range are allowed. */
  gradientStart?: { x: number; y: number };
  gradientEnd?: { x: number; y: number };
  /** Degrees. 180 puts the first colour at the bottom, 90 on the right. */
  gradientAngle?: number;
  borderGradient?: string[];
}

interface BehaviourProps
  extends PressLabelProps,
    Pick<
      ClickableProps,
      'onPressIn' | 'onPressOut' | 'hitSlop' | 'pressRetentionOffset' | 'activeOpacity' | 'focusable'
    > {
  onPress?: ((event?: GestureResponderEvent) => void) | null;
  /** Haptic feedback, played before `onPress`. */
  haptic?: HapticId | '';
  onLayout?: (event: LayoutChangeEvent) => void;
  makeScrollable?: boolean;
  horizontallyScrollable?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollEventThrottle?: number;
  contentOffset?: { x: number; y: number };
  onMouseEnter?: () => void;
  onMouseLeave?: () => void;
}

/** Properties for screen readers. Icons without a text need an `aria-label`. */
export type SpokenProps = Pick<
  ViewProps,
  | 'role'
  | 'aria-label'
  | 'aria-hidden'
  | 'aria-live'
  | 'aria-checked'
  | 'aria-selected'
  | 'aria-disabled'
  | 'aria-expanded'
  | 'aria-busy'
  | 'aria-modal'
  | 'testID'
>;

export interface DivProps
  extends IdentityProps,
    TextProps,
    PictureProps,
    SizeProps,
    SpacingProps,
    PlacementProps,
    ColorAndBorderProps,
    BehaviourProps,
    LocateSelfProps,
    SpokenProps {
  /** Raw styles. They override all properties except raw ones such as `alignItems` and `position`. */
  extraStyleParams?: DivStyle;
  /** Attributes (`data-…`) for the style sheet of browsers. */
  dataSet?: Record<string, string | undefined>;
  children?: ReactNode;
}
