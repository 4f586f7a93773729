import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { assets } from '@/assets/assets';
import { useTopics } from '@/components/generic/useTopics';
import { conversationUiParams } from '@/components/learnContent/conversationUiParams';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { SvgPicture } from '@/platform/drawing/SvgPicture';
import { getRgb } from '@/state/basics/getHexColorMix';
import type { Topic } from '@/state/core/topics';

/** A white circular arrow. */
const replayIcon = `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M19 12.5A7 7 0 1 1 16.6 7.2" stroke="white" stroke-width="2.4" stroke-linecap="round"/>
<path d="M17.9 3.4L17.6 8.3L12.8 7.6" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

/** Returns the style of the dark disc that makes the white icon visible on every picture. */
function getDisc(size: number): ViewStyle {
  const backgroundColor = boxLayerParams.playIconLayer.discColor;
  return { width: size, height: size, borderRadius: size / 2, backgroundColor };
}

/** Shows a play icon on a paused sign, and a replay icon on a finished one. */
export function PlayIconLayer(props: SignLayerProps): ReactNode {
  useTopics(...getPlayTopics(props.videoId));
  const { signState, width, height } = props;
  const params = boxLayerParams.playIconLayer;
  const isFinished = signState.getIfFinished();
  if (!isFinished && !signState.getIfPaused()) return null;
  const discSize = width * params.discWidthFraction;
  const iconSize = discSize * params.iconToDisc;
  const style = {
    width,
    height,
    ...centered,
    backgroundColor: isFinished ? getReplayOverlayColor(props) : params.pausedOverlayColor,
  };
  return (
    <View style={style} aria-hidden>
      <View style={{ ...centered, ...getDisc(discSize) }}>
        <SvgPicture
          xml={isFinished ? replayIcon : assets.getColored('Play', 'white')}
          width={iconSize}
          height={iconSize}
        />
      </View>
    </View>
  );
}

/** Returns the topics that change the icons of a sign. */
export function getPlayTopics(videoId: string): Topic[] {
  return [
    `Sign ${videoId} finished playing`,
    `Sign ${videoId} is no longer finished`,
    `Sign ${videoId} paused`,
    `Sign ${videoId} started playing`,
    `Update ReplayLayer ${videoId}`,
  ];
}

function getReplayOverlayColor(props: SignLayerProps): string {
  const { isUsedInConversation, isSaidByOtherPerson, replayOverlayColor, replayOverlayOpacity } = props;
  const { videoBox } = conversationUiParams;
  if (!isUsedInConversation) {
    return addOpacity(
      replayOverlayColor ?? boxLayerParams.playIconLayer.replayOverlayColor,
      replayOverlayOpacity,
    );
  }
  const [color, opacity] = isSaidByOtherPerson
    ? [videoBox.replayIconOverlayColorLeft, videoBox.replayIconOverlayOpacityLeft]
    : [videoBox.replayIconOverlayColorRight, videoBox.replayIconOverlayOpacityRight];
  return addOpacity(replayOverlayColor ?? color, replayOverlayOpacity ?? opacity);
}

/** Adds an opacity to a six-digit hex colour. Other colours stay as they are. */
function addOpacity(color: string, opacity?: number): string {
  if (opacity === undefined || !/^#[0-9a-f]{6}$/i.test(color)) return color;
  const [red, green, blue] = getRgb(color);
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`;
}
