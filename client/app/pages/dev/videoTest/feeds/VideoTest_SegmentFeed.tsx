import type { ReactElement } from 'react';
import { LoggingLogBox } from '@/components/loggingLogBrowser/LoggingLogBox';
import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';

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

/** Returns the log entries about analytics. */
function getSegmentFeed(): LogPageEntry[] {
  const log = (gState.loggingLog ?? []) as LogPageEntry[];
  return log.filter(({ categoryLevels }) => categoryLevels?.[0] === 'Segment');
}
