import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { Box } from '@/components/signBox/Box';
import { cw } from '@/layout/units';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { Line, Panel } from '../Panel';
import { SmallButton } from '../SmallButton';
import { videoTestParams as params } from '../videoTestParams';
import { buildTests, type UriTest } from './buildTests';
import { RawVideo } from './RawVideo';

/**
 * Plays a video by several kinds of URI, to find out which of them the device supports. Use a new key for another
 * video.
 */
export function VideoTest_UriApproaches({ videoId }: { videoId: string }): ReactElement {
  const [tests] = useState(() => buildTests(videoId));
  const [activeIndex, setActiveIndex] = useState(0);
  const [status, setStatus] = useState('waiting');
  const test = tests[activeIndex]!;
  const choose = (index: number) => {
    setActiveIndex(index);
    setStatus('waiting');
  };
  return (
    <Panel title={`URI Test: ${videoId}`}>
      <Div flexDirection flexWrap gapCW={params.gapCW}>
        {tests.map(({ label }, index) => (
          <SmallButton
            key={label}
            text={index === activeIndex ? `${label} ✓` : label}
            buttonId={label}
            onPress={() => choose(index)}
            makeSmaller
          />
        ))}
      </Div>
      <Line text={`${test.label} → ${status}`} color={getStatusColor(status)} />
      {test.type === 'box' ? (
        <BoxTest key={test.label} videoId={videoId} test={test} />
      ) : (
        <RawVideo key={test.label} videoId={videoId} test={test} onStatus={setStatus} />
      )}
    </Panel>
  );
}

function getStatusColor(status: string): string {
  if (status === 'playing') return params.colors.good;
  return status.startsWith('error') ? params.colors.bad : params.faded.color;
}

function BoxTest({ videoId, test }: { videoId: string; test: UriTest & { type: 'box' } }): ReactElement {
  const languageUnit = getLUFromVideoId(videoId);
  if (!languageUnit) return <Line text="No LU found for this videoId" />;
  const size = cw(params.uriTestSizeCW);
  const { disableSlowInit } = test;
  return (
    <Box
      videoId={videoId}
      languageUnit={languageUnit}
      disableSlowInit={disableSlowInit}
      width={size}
      height={size}
    />
  );
}
