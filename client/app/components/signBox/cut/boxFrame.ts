import type { ViewStyle } from 'react-native';
import { conversationUiParams } from '@/components/learnContent/conversationUiParams';
import type { BoxProps } from '@/components/signBox/BoxProps';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { cw } from '@/layout/units';

interface BoxFrame {
  style: ViewStyle;
  /** The area inside the border. */
  inner: { width: number; height: number; borderRadius: number };
  innerStyle: ViewStyle;
}

/** Returns the outline of a sign box: a rounded rectangle, a circle or a speech bubble. */
export function getBoxFrame(props: BoxProps, { width, height }: { width: number; height: number }): BoxFrame {
  const isBubble = getIfBubble(props);
  const radius = isBubble
    ? width * conversationUiParams.videoBox.borderRadiusBoxWidthFraction
    : getBorderRadius(props, width);
  const border = getBorder(props, isBubble);
  const inset = border.borderWidth ?? 0;
  const overflow = props.makeRound ? 'visible' : 'hidden';
  const inner = {
    width: Math.max(0, width - 2 * inset),
    height: Math.max(0, height - 2 * inset),
    borderRadius: Math.max(0, radius - inset),
  };
  return {
    style: {
      width,
      height,
      marginTop: props.marginTop,
      marginBottom: props.marginBottom,
      marginLeft: props.marginLeft,
      marginRight: props.marginRight,
      backgroundColor: boxLayerParams.box.backgroundColor,
      overflow,
      ...border,
      ...getCorners(props, isBubble, radius),
    },
    inner,
    innerStyle: {
      width: inner.width,
      height: inner.height,
      overflow,
      ...getCorners(props, isBubble, inner.borderRadius),
    },
  };
}

function getIfBubble({ isUsedInConversation, isSaidByOtherPerson, isSaidByUser }: BoxProps): boolean {
  return Boolean(isUsedInConversation && (isSaidByOtherPerson || isSaidByUser));
}

function getBorderRadius({ makeRound, largerBorderRadius }: BoxProps, width: number): number {
  if (makeRound) return width / 2;
  return cw(largerBorderRadius ? boxLayerParams.box.largerBorderRadiusCW : boxLayerParams.box.borderRadiusCW);
}

/** Rounds the border to whole pixels, as browsers do. Otherwise a gap between border and sign would show. */
function getBorderWidth(widthCW: number): number {
  return Math.max(1, Math.round(cw(widthCW)));
}

function getBorder(props: BoxProps, isBubble: boolean): { borderWidth?: number; borderColor?: string } {
  if (isBubble) {
    const { borderWidthCW, borderColorLeft, borderColorRight } = conversationUiParams.videoBox;
    return {
      borderWidth: getBorderWidth(borderWidthCW),
      borderColor: props.isSaidByOtherPerson ? borderColorLeft : borderColorRight,
    };
  }
  if (!props.addGreyOutline) return {};
  const { borderColor, borderWidthCW } = boxLayerParams.box.greyOutline;
  return { borderWidth: getBorderWidth(borderWidthCW), borderColor };
}

function getCorners(props: BoxProps, isBubble: boolean, radius: number): ViewStyle {
  if (!isBubble) return { borderRadius: radius };
  return {
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderBottomLeftRadius: props.isSaidByOtherPerson ? 0 : radius,
    borderBottomRightRadius: props.isSaidByUser ? 0 : radius,
  };
}
