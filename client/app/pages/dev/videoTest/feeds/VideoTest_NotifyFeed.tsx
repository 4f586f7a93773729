import { type ReactElement, useEffect } from 'react';
import { Line, Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';
import { getNotifyFeed, startNotifyFeed, stopNotifyFeed } from './notifyFeed';

const REDRAW_MS = 1000;

/** Lists the topics that were notified while this panel was open, also on earlier visits. */
export function VideoTest_NotifyFeed(): ReactElement {
  useRerenderEvery(REDRAW_MS);
  useEffect(() => {
    startNotifyFeed();
    return stopNotifyFeed;
  }, []);
  return (
    <Panel title="Notify Feed">
      <Line text={getNotifyFeed().join('\n')} />
    </Panel>
  );
}
