import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { cw } from '@/layout/units';
import { Video, type VideoProps } from '@/platform/video/Video';
import { isRecord } from '@/state/basics/isRecord';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { getFileURL } from '@/state/signs/files/getFileURL';
import { getSignState } from '@/state/signs/playing/getSignState';
import { Line } from '../Panel';
import { videoTestParams as params } from '../videoTestParams';
import type { UriTest } from './buildTests';

const LONGEST_URI = 70;

interface RawVideoProps {
  videoId: string;
  test: Exclude<UriTest, { type: 'box' }>;
  onStatus: (status: string) => void;
}

/** Plays a video without a sign box. The test decides which props of a sign box are added. */
export function RawVideo({ videoId, test, onStatus }: RawVideoProps): ReactElement {
  const { uri, type } = test;
  const size = cw(params.uriTestSizeCW);
  const extraProps = getExtraProps(videoId, test);
  return (
    <>
      <Line text={uri.length > LONGEST_URI ? `...${uri.slice(3 - LONGEST_URI)}` : uri} {...params.faded} />
      {type === 'rawWithProps' && <Line text={describe(test, extraProps)} {...params.faded} />}
      <Div widthNum={size} heightNum={size} backgroundColor="black">
        <Video
          source={{ uri }}
          width={size}
          height={size}
          resizeMode="contain"
          muted
          repeat
          paused={false}
          {...extraProps}
          onLoad={() => onStatus('playing')}
          onError={(event) => onStatus(`error: ${getErrorMessage(event)}`)}
        />
      </Div>
    </>
  );
}

/** `disableFocus` is not a prop of all players. */
type ExtraProps = VideoProps & { disableFocus?: true };

function getExtraProps(videoId: string, test: RawVideoProps['test']): ExtraProps {
  const signState = test.type === 'rawWithProps' ? getSignState(videoId, true) : undefined;
  const poster = test.addPoster && getFileURL('SIGN-JPG-IMAGE', videoId);
  return {
    ...(test.addRate && signState && { rate: signState.getVideoSpeed() }),
    ...(poster && { poster: { source: { uri: poster }, resizeMode: 'contain' } }),
    ...(test.addDisableFocus && { disableFocus: true }),
    ...(test.addSignStateCallbacks &&
      signState && { onEnd: signState.onEnded, onProgress: signState.onProgress }),
  };
}

function describe(test: RawVideoProps['test'], { rate = undefined, poster }: ExtraProps): string {
  const { addDisableFocus = false, addSignStateCallbacks = false } = test;
  return `rate=${rate} poster=${!!poster} disableFocus=${addDisableFocus} callbacks=${addSignStateCallbacks}`;
}

/** Returns the message of an error event, whose form depends on the platform. */
function getErrorMessage(event: unknown): string {
  if (!isRecord(event)) return String(event);
  const error = isRecord(event.error) ? event.error : {};
  return String(error.localizedDescription || error.errorString || event.message || redactSecrets(event));
}
