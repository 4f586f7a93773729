import { useCallback, useSyncExternalStore } from 'react';
import { getLatestCall, sub, unsub } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';

/** Subscribes the component: it re-renders when one of the topics is notified. */
export function useTopics(...topics: Topic[]): void {
  const joined = topics.join('\n');
  const subscribe = useCallback(
    (rerender: () => void) => {
      const subscribed = joined.split('\n') as Topic[];
      for (const topic of subscribed) sub(topic, rerender);
      return () => {
        for (const topic of subscribed) unsub(topic, rerender);
      };
    },
    [joined],
  );
  useSyncExternalStore(subscribe, () => getLatestCall(topics));
}
