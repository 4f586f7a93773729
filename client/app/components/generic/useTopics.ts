import { useLayoutEffect, useReducer } from 'react';
import { getCallCount, getLatestCall, sub, unsub } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';

/** Subscribes the component: it re-renders when one of the topics is notified. */
export function useTopics(...topics: Topic[]): void {
  // `useSyncExternalStore` would ignore transitions
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const callCount = getCallCount();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `topics` is a new array in each render
  useLayoutEffect(() => {
    for (const topic of topics) sub(topic, rerender);
    // The state can have changed between the render and the subscription
    if (getLatestCall(topics) > callCount) rerender();
    return () => {
      for (const topic of topics) unsub(topic, rerender);
    };
  }, [topics.join()]);
}
