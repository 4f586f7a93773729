import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

interface Props {
  lu?: LanguageUnit;
  videoId?: string;
  /** Replaces the sign's id. */
  text?: string;
  color?: string;
  makeBoldest?: boolean;
  fontSizeNum?: number;
  /** The sign's former id. */
  oldLuId?: string;
  addVideoIdList?: boolean;
}

/** The name of a sign. A press shows the sign, if hook code has installed `openLuPopup`. */
export function VideoIdOrLuTextWithPopup(props: Props): ReactElement {
  const { lu, videoId, text, color, makeBoldest, fontSizeNum, oldLuId, addVideoIdList } = props;
  const videoIds = (addVideoIdList && lu?.getVideoIds()) || [];
  const { openLuPopup } = globalThis;
  // Without a handler, the parent element gets the press
  const onPress = openLuPopup && (() => openLuPopup(lu, videoId ?? lu?.getVideoId()));
  return (
    <Div divId="d132-native" putContentCenter onPress={onPress}>
      <Div
        divId="d132-native-text"
        text={text || lu?.id || videoId || ''}
        {...{ color, makeBoldest, fontSizeNum }}
      />
      {oldLuId && (
        <Div
          divId="d132-native-old"
          text={oldLuId}
          extraStyleParams={{ textDecorationLine: 'line-through' }}
        />
      )}
      {videoIds.length > 0 && <Div divId="d132-native-vids" text={videoIds.join(', ')} fontSizeFS={8} />}
    </Div>
  );
}
