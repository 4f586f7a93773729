import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SubComponent } from '@/components/generic/SubComponent';
import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import type { Topic } from '@/state/core/topics';
import { getOpenPopup } from './getOpenPopup';

/**
 * Holds the page, and scrolls where it is higher than the window. While an overlay lies over it, the screen readers of
 * phones skip it; browsers do so by themselves.
 */
export class UnderOverlays extends SubComponent<{ children: ReactNode }> {
  subTo: Topic[] = ['dropupBox', 'Popup box was added or removed'];

  render(): ReactElement {
    const isCovered = Boolean(gState.dropupContent ?? getOpenPopup());
    return (
      // Without `collapsable`, Android takes the page out of its window for a moment when this changes
      <View role="main" aria-hidden={isCovered && !build.isWeb} collapsable={false} style={style}>
        {this.props.children}
      </View>
    );
  }
}

const style: ViewStyle = { flex: 1 };
