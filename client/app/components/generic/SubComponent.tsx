import { Component } from 'react';
import { getCallCount, getLatestCall, sub, unsub } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';

/** Returns whether any property differs, for use in `propsChanged`. */
export function getIfOneDiffers<Props extends object>(next: Props, props: Props): boolean {
  return (Object.keys(next) as (keyof Props)[]).some((name) => next[name] !== props[name]);
}

/** Re-renders a mounted component when one of its topics is notified. Function components call `useTopics`. */
export abstract class SubComponent<Props = object, State = object> extends Component<Props, State> {
  /** The topics to subscribe to. */
  subTo?: Topic | Topic[] | null;
  /** True after the unmount, for async code. */
  unmounted = false;

  extraComponentDidMount?(): void | Promise<void>;
  extraComponentWillUnmount?(): void;

  /** Returns whether new properties need a re-render. Without this method, they always do. */
  propsChanged?(nextProps: Props): boolean;

  private followedTopics: Topic[] = [];
  private readonly callCountAtFirst = getCallCount();
  private readonly updateFunction = () => this.forceUpdate();

  shouldComponentUpdate(nextProps: Props, nextState: State): boolean {
    return nextState !== this.state || (this.propsChanged?.(nextProps) ?? true);
  }

  componentDidMount(): void {
    this.unmounted = false;
    this.followedTopics = [this.subTo ?? []].flat();
    for (const topic of this.followedTopics) sub(topic, this.updateFunction);
    // The state can have changed between the first render and the subscription
    if (getLatestCall(this.followedTopics) > this.callCountAtFirst) this.updateFunction();
    this.extraComponentDidMount?.();
  }

  componentWillUnmount(): void {
    this.unmounted = true;
    for (const topic of this.followedTopics) unsub(topic, this.updateFunction);
    this.extraComponentWillUnmount?.();
  }
}
