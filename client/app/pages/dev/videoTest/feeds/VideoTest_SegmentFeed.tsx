import type { ReactElement } from 'react';
import { LoggingLogBox } from '@/components/loggingLogBrowser/LoggingLogBox';
import { Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';
import { getSegmentFeed } from './segmentFeed';

const REDRAW_MS = 1000;

export function VideoTest_SegmentFeed(): ReactElement {
  useRerenderEvery(REDRAW_MS);
  return (
    <Panel title="Segment Feed">
      {getSegmentFeed().map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
        <LoggingLogBox key={index} obj={entry} />
      ))}
    </Panel>
  );
}
