import { Component, createRef, type ReactElement, type ReactNode, type RefObject } from 'react';
import { ScrollView, Text, View, type ViewProps } from 'react-native';
import { splitIntoLines } from '@/layout/splitIntoLines';
import { cw, screenWidth_native } from '@/layout/units';
import { build } from '@/platform/build';
import { doEval } from '@/state/core/evalsObj';
import type { TransResult } from '@/texts/table/entries';
import { addBoldTextSections } from '@/texts/textSections';
import { getRawTrans, trans } from '@/texts/trans';
import { Clickable, type ClickableProps } from './Clickable';
import { DivPicture } from './DivPicture';
import type { DivProps, DivStyle } from './DivProps';
import { getDevToolProps } from './divDevTools';
import { touchDivRenderMs } from './divRenderTracking';
import { doHaptic } from './doHaptic';
import { drawGradientBorder } from './drawGradientBorder';
import { drawText } from './drawText';
import { getSizeToEstimate, maxFontScaleDefault } from './fontScaleLimit';
import { GradientLayer } from './GradientBorder';
import { getDivStyle } from './getDivStyle';
import { getGradientDirection } from './getGradientDirection';
import { getReplacementAssetIdMaybe } from './getReplacementAssetIdMaybe';
import { LocateSelf } from './LocateSelf';

export type { DivProps } from './DivProps';

type Kind = 'TEXT' | 'IMAGE-BACKGROUND' | 'IMAGE' | 'SHADOW' | 'GRADIENT-BORDER' | 'VIEW';

/**
 * The element of which every screen is made: a box, a text, a picture, a scrolling or pressable area, as its properties
 * say. Lengths ending in CW grow with the screen, font sizes ending in FS too; Num means pixels.
 */
export class Div extends Component<DivProps> {
  private readonly scrollView = createRef<ScrollView>();

  /** Scrolls a `makeScrollable` element. */
  scrollTo(options: { x?: number; y?: number; animated?: boolean }): void {
    this.scrollView.current?.scrollTo(options);
  }

  componentDidMount(): void {
    // Browsers have no way to start at an offset.
    const { contentOffset } = this.props;
    if (contentOffset && build.isWeb) this.scrollTo({ ...contentOffset, animated: false });
  }

  render(): ReactNode {
    touchDivRenderMs();
    if (this.props.hide) return null;
    if (hasOnlyAnIdentity(this.props)) return <View />;
    const hooked = doEval('Div 1', this.props);
    if (hooked && !hooked.isPropsObj) return hooked;
    return draw(hooked ?? this.props, this.scrollView);
  }
}

function hasOnlyAnIdentity(props: DivProps): boolean {
  for (const name in props) {
    if (name !== 'divId' && name !== 'divIdExtra' && name !== 'isCopyButton') return false;
  }
  return true;
}

function draw(props: DivProps, scrollView: RefObject<ScrollView | null>): ReactNode {
  const kind = getKind(props);
  const style = getDivStyle(props, kind === 'TEXT');
  // A background gradient takes the colour's place.
  if (props.topDownGradient || props.leftRightGradient) delete style.backgroundColor;
  if (props.makeScrollable) return placeSelf(props, drawScrollView(props, style, scrollView));
  switch (kind) {
    case 'TEXT':
      return placeSelf(props, drawTextElement(props, style));
    case 'IMAGE':
    case 'IMAGE-BACKGROUND':
      return placeSelf(props, drawPicture(props, style, kind));
    case 'SHADOW':
      return placeSelf(props, drawShadow(props, style));
    case 'GRADIENT-BORDER':
      return placeSelf(props, drawBox(props, {}, drawGradientBorder(props, style)));
    case 'VIEW':
      return drawView(props, style);
  }
}

function getKind(props: DivProps): Kind {
  if (props.text !== undefined || props.textId) return 'TEXT';
  if (props.putImageAsBackground) return 'IMAGE-BACKGROUND';
  if (props.source || props.sourceId) return 'IMAGE';
  if (props.shadowType) return 'SHADOW';
  if ((props.borderWidthCW || props.borderWidthNum) && props.borderGradient) return 'GRADIENT-BORDER';
  return 'VIEW';
}

/** What the outermost element takes over as it is. */
const viewProps = [
  'onLayout',
  'onMouseEnter',
  'onMouseLeave',
  'role',
  'aria-label',
  'aria-hidden',
  'aria-live',
  'aria-checked',
  'aria-selected',
  'aria-disabled',
  'aria-expanded',
  'aria-modal',
  'testID',
] as const;

const clickableProps = [
  ...viewProps,
  'label',
  'labelStaticComp',
  'labelDynoComp',
  'onPressIn',
  'onPressOut',
  'hitSlop',
  'pressRetentionOffset',
  'activeOpacity',
  'focusable',
] as const;

function pick(props: DivProps, names: readonly (keyof DivProps)[]): Partial<DivProps> {
  const picked: Record<string, unknown> = {};
  for (const name of names) if (props[name] !== undefined) picked[name] = props[name];
  return build.isDev && props.divId ? getDevToolProps(props, picked) : picked;
}

const pickViewProps = (props: DivProps) => pick(props, viewProps) as ViewProps;

/** The press wrapper where there is something to press or to label, a plain view elsewhere. */
function drawBox(props: DivProps, style: DivStyle, children: ReactNode): ReactElement {
  const { onPress, label, labelStaticComp } = props;
  if (!onPress && !label && !labelStaticComp) {
    return (
      <View {...pickViewProps(props)} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Clickable {...(pick(props, clickableProps) as ClickableProps)} onPress={getPress(props)} style={style}>
      {children}
    </Clickable>
  );
}

function getPress({ onPress, haptic, divId, divIdExtra, isCopyButton }: DivProps): ClickableProps['onPress'] {
  if (!onPress) return undefined;
  const isOfferedToDevelopers = build.isDev && divId && !isCopyButton;
  if (!haptic && !isOfferedToDevelopers) return onPress;
  return (event) => {
    if (isOfferedToDevelopers) globalThis.devDivCopyHelper?.(divId, divIdExtra, event);
    if (haptic) doHaptic(haptic);
    onPress(event);
  };
}

function drawView(props: DivProps, style: DivStyle): ReactElement {
  const { topDownGradient, leftRightGradient, onInside, onOutside, onCheck, children } = props;
  const colors = topDownGradient ?? leftRightGradient;
  const isWatched = onInside || onOutside || onCheck;
  if (!colors && !isWatched) return drawBox(props, style, children);
  return drawBox(
    props,
    style,
    <>
      {colors && (
        <GradientLayer
          colors={colors}
          locations={props.gradientLocations}
          {...getGradientDirection(
            props,
            leftRightGradient && !topDownGradient ? { x: 1, y: 0 } : { x: 0, y: 1 },
          )}
          style={style}
        />
      )}
      {isWatched && <LocateSelf {...props} />}
      {children}
    </>,
  );
}

function getText({ text, textId, boldLevelHighlightedSegments }: DivProps): TransResult | null | undefined {
  if (boldLevelHighlightedSegments === undefined) return textId ? trans(textId) : text;
  return addBoldTextSections(textId ? getRawTrans(textId) : text, boldLevelHighlightedSegments);
}

function balance(text: string, props: DivProps, style: DivStyle): string {
  const { balanceLinesMaxWidthNum, balanceLinesMaxWidthCW } = props;
  const widths = [
    balanceLinesMaxWidthNum,
    balanceLinesMaxWidthCW && cw(balanceLinesMaxWidthCW),
    style.maxWidth,
    style.width,
  ];
  return splitIntoLines({
    text,
    fontFamily: style.fontFamily ?? 'Regular',
    fontSize: getSizeToEstimate(style.fontSize!, props.maxFontScale),
    maxWidth: widths.find((width): width is number => typeof width === 'number'),
  });
}

function drawTextElement(props: DivProps, style: DivStyle): ReactElement {
  const text = getText(props);
  const content = drawText(
    props.balanceLines && typeof text === 'string' ? balance(text, props, style) : text,
  );
  const maxFontSizeMultiplier = props.maxFontScale ?? maxFontScaleDefault;
  style.overflow ??= props.numberOfLines ? 'hidden' : 'visible';

  // Aligning content takes a box around the text.
  if (style.justifyContent || style.alignItems) {
    const { color, fontSize, lineHeight, fontFamily, fontWeight, textAlign, ...boxStyle } = style;
    const textStyle = {
      color,
      fontSize,
      lineHeight,
      fontFamily,
      fontWeight,
      textAlign,
      overflow: style.overflow,
    };
    return drawBox(
      props,
      boxStyle,
      <Text style={textStyle} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {content}
      </Text>,
    );
  }
  const textProps = { style, numberOfLines: props.numberOfLines, maxFontSizeMultiplier };
  if (props.onPress) return drawBox(props, {}, <Text {...textProps}>{content}</Text>);
  return (
    <Text {...(pickViewProps(props) as object)} {...textProps}>
      {content}
    </Text>
  );
}

function drawPicture(props: DivProps, style: DivStyle, kind: 'IMAGE' | 'IMAGE-BACKGROUND'): ReactElement {
  const assetId = props.sourceId && getReplacementAssetIdMaybe(props.sourceId);
  const picture = <DivPicture assetId={assetId} source={props.source} style={style} />;
  if (kind === 'IMAGE')
    return drawBox(props, { ...style, alignItems: 'center', justifyContent: 'center' }, picture);
  return drawBox(
    props,
    style,
    <>
      <View style={{ position: 'absolute', top: 0, left: 0 }}>{picture}</View>
      {props.children}
    </>,
  );
}

/** A soft shadow over the upper edge, as sheets that rise from the bottom have it. */
export const DROP_UP_SHADOW = '0px -8px 20px rgba(0, 0, 0, 0.05)';

function drawShadow(props: DivProps, style: DivStyle): ReactElement {
  if (props.shadowType !== 'DROP-UP') throw new Error('7cf9c78f34');
  return drawBox(props, { ...style, boxShadow: DROP_UP_SHADOW }, props.children);
}

function drawScrollView(
  props: DivProps,
  style: DivStyle,
  scrollView: RefObject<ScrollView | null>,
): ReactElement {
  const { height, width, maxHeight, maxWidth, flexGrow, pointerEvents, ...others } = style;
  const { margin, marginTop, marginBottom, marginLeft, marginRight, ...contentStyle } = others;
  const outerStyle: DivStyle = {
    ...{ height, width, maxHeight, maxWidth, flexGrow },
    ...{ margin, marginTop, marginBottom, marginLeft, marginRight },
    // What grows into the free room must also give way to it, or else there is nothing to scroll.
    flexShrink: style.flexShrink ?? (flexGrow ? 1 : undefined),
  };
  return (
    <View {...pickViewProps(props)} style={{ ...outerStyle, pointerEvents }}>
      <ScrollView
        ref={scrollView}
        onScroll={props.onScroll}
        scrollEventThrottle={props.scrollEventThrottle || 16}
        horizontal={props.horizontallyScrollable}
        contentOffset={props.contentOffset}
        contentContainerStyle={{ flexGrow: 1 }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        <View style={{ flexGrow: 1, ...contentStyle, pointerEvents }}>{props.children}</View>
      </ScrollView>
    </View>
  );
}

/** Moves the element within a row by free room on one or both sides. */
function placeSelf(props: DivProps, element: ReactElement): ReactElement {
  const { putSelfLeft, putSelfRight, putSelfTop, putSelfBottom, putSelfFlexGrowSandwitch } = props;
  const isRow = putSelfLeft || putSelfRight || putSelfFlexGrowSandwitch;
  if (!isRow && !putSelfTop && !putSelfBottom) return element;
  const style: DivStyle = { pointerEvents: props.pointerEvents };
  if (isRow) style.flexDirection = 'row';
  if (putSelfFlexGrowSandwitch) style.width = screenWidth_native();
  const room = <View style={{ flexGrow: 1 }} />;
  return (
    <View style={style}>
      {(putSelfLeft || putSelfFlexGrowSandwitch) && room}
      {element}
      {(putSelfRight || putSelfFlexGrowSandwitch) && room}
    </View>
  );
}

globalThis.Div = Div;
