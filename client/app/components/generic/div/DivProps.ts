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

/** Platform styles, and the few that only browsers know. */
export type DivStyle = TextStyle & {
  whiteSpace?: 'nowrap';
  justifySelf?: 'center';
  userSelect?: 'none' | 'auto' | 'text';
};

/**
 * Lengths come in width units (CW), which grow with the screen, or in pixels (Num). Where both are given, CW wins. Zero
 * counts as not given, except where a type below says otherwise.
 */
type Lengths<Name extends string> = { [Key in `${Name}${'CW' | 'Num'}`]?: number };
type LengthsWhereZeroCounts<Name extends string> = Lengths<Name>;

type Sides = '' | 'Vertical' | 'Horizontal' | 'Left' | 'Right' | 'Top' | 'Bottom';
type Corners = 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight';

interface IdentityProps {
  /** Draw nothing. */
  hide?: boolean;
  /** Unique in the code. Developer tools tell it; it changes nothing on screen. */
  divId?: string;
  divIdExtra?: string;
  /** Pressing it does not offer its identifier to developers. */
  isCopyButton?: boolean;
}

interface TextProps {
  /** Shown as passed. Null shows nothing, but the element stays a text. */
  text?: TransResult | null;
  /** An English interface text, translated when shown. */
  textId?: TextId;
  /** Bold level of what stands between two stars. */
  boldLevelHighlightedSegments?: number;
  color?: string;
  fontSizeNum?: number;
  fontSizeFS?: number;
  lineHeightFS?: number;
  /** How far the text follows the system's font scale. 1.5 unless given. */
  maxFontScale?: number;
  fontFamily?: string | number;
  /** 1 to 5 in steps of one half. */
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
  /** The missing side follows from the other. */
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
  /** Room before the element: it moves to the right end of its row. */
  putSelfLeft?: boolean;
  /** Room after the element: it stays at the left end of its row. */
  putSelfRight?: boolean;
  putSelfTop?: boolean;
  putSelfBottom?: boolean;
  /** Room on both sides, across the screen. */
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
  /** A fresh light colour at every drawing. */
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
  /** Points of the unit square; they may lie outside it. */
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
  /** Played before the press is handled. */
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

/** What screen readers say and how they treat the element. Give icons without a text an `aria-label`. */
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
  /** Raw style entries. They win over everything but the raw properties such as `alignItems` and `position`. */
  extraStyleParams?: DivStyle;
  /** Attributes (`data-…`) for the style sheet of browsers. */
  dataSet?: Record<string, string | undefined>;
  children?: ReactNode;
}
