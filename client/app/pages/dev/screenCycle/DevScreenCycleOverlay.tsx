import { Component, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { onKeyPress } from '@/platform/touch/keyPresses';
import { closeDropup, openDropup } from '@/state/core/dropup';
import { gState } from '@/state/core/gState';
import { DevUserThingie } from '../panel/DevUserThingie';
import { CycleSearch } from './CycleSearch';
import { CycleToolbar } from './CycleToolbar';
import { takePendingRun } from './launchScreenCycleAutoPlay';
import { ScreenCycle } from './ScreenCycle';
import { ScreenCyclePlaceholder } from './ScreenCyclePlaceholder';

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    // Above an open sheet
    zIndex: 9999999,
    // Passes touches to the app below
    pointerEvents: 'box-none',
  },
});

/** An overlay with which developers browse every view of the app: by buttons, keys, search or automatically. */
export class DevScreenCycleOverlay extends Component {
  private readonly cycle = new ScreenCycle(() => new Promise((done) => this.forceUpdate(done)));
  private isSearching = false;
  private stopFollowingKeys?: () => void;

  componentDidMount(): void {
    this.stopFollowingKeys = onKeyPress(this.handleKeyDown);
    this.cycle.open(takePendingRun(this.cycle));
  }

  componentWillUnmount(): void {
    this.stopFollowingKeys?.();
    this.cycle.close();
  }

  private readonly handleKeyDown = (key: string): boolean => {
    const press = this.actionsByKey[key];
    press?.();
    return Boolean(press);
  };

  private readonly step = (navigate: () => void) => {
    if (!this.cycle.player.autoPlay) navigate();
  };
  private readonly showPrevious = () => this.step(() => this.cycle.navigatePrev());
  private readonly showNext = () => this.step(() => this.cycle.navigateNext());
  private readonly openPanel = () => openDropup(<DevUserThingie />);
  private readonly actionsByKey: Record<string, (() => void) | undefined> = {
    arrowleft: this.showPrevious,
    a: this.showPrevious,
    arrowright: this.showNext,
    d: this.showNext,
    arrowup: this.openPanel,
    w: this.openPanel,
    arrowdown: closeDropup,
    s: closeDropup,
    o: () => (gState.dropupContent ? closeDropup() : this.openPanel()),
  };

  private readonly toggleSearch = () => {
    this.isSearching = !this.isSearching;
    this.forceUpdate();
  };

  private readonly selectView = (viewId: string) => {
    this.isSearching = false;
    this.cycle.navigateToViewId(viewId);
  };

  render(): ReactElement {
    const { cycle } = this;
    return (
      <View role="complementary" style={styles.layer}>
        {(cycle.problem || !cycle.isLoaded) && <ScreenCyclePlaceholder cycle={cycle} />}
        <CycleToolbar
          cycle={cycle}
          onPressPrevious={this.showPrevious}
          onPressNext={this.showNext}
          onPressSearch={this.toggleSearch}
        />
        {this.isSearching && (
          <CycleSearch
            viewIds={cycle.viewIds}
            activeViewId={cycle.viewId}
            onSelect={this.selectView}
            onClose={this.toggleSearch}
          />
        )}
      </View>
    );
  }
}
