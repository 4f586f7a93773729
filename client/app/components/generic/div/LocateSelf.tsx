import { Component, createRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { getAvailableHeight } from '@/layout/units';
import { screen } from '@/platform/device/screen';

const CHECK_INTERVAL_MS = 400;

export interface LocateSelfProps {
  /** Called when a check finds the element on screen. */
  onInside?: () => void;
  onOutside?: () => void;
  /** Called at every check. */
  onCheck?: (isInside: boolean) => void;
  stopChecksWhenInside?: boolean;
  stopChecksWhenOutside?: boolean;
  checkIntervalMs?: number;
}

/** Checks at intervals whether its place is on screen. Lists use it to render more rows in time. */
export class LocateSelf extends Component<LocateSelfProps> {
  private readonly view = createRef<View>();
  private timer?: ReturnType<typeof setInterval>;

  componentDidMount(): void {
    this.timer = setInterval(this.check, this.props.checkIntervalMs || CHECK_INTERVAL_MS);
  }

  componentWillUnmount(): void {
    clearInterval(this.timer);
  }

  private readonly check = () => {
    this.view.current?.measureInWindow((x, y) => {
      const isInside = x >= 0 && x <= screen.width && y >= 0 && y <= getAvailableHeight();
      const { onInside, onOutside, onCheck, stopChecksWhenInside, stopChecksWhenOutside } = this.props;
      if (isInside ? stopChecksWhenInside : stopChecksWhenOutside) clearInterval(this.timer);
      onCheck?.(isInside);
      if (isInside) onInside?.();
      else onOutside?.();
    });
  };

  render(): ReactNode {
    // Positioned absolutely, because a child in the flow would add a gap between its siblings
    return <View ref={this.view} collapsable={false} style={{ position: 'absolute', top: 0, left: 0 }} />;
  }
}
