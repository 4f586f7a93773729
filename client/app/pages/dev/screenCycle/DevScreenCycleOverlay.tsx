import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { closeDropup } from '@/components/generic/overlay/closeDropup';
import { followKeyPresses } from '@/platform/keyPresses';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { DevUserThingie } from '../panel/DevUserThingie';
import { CycleProblemView } from './CycleProblemView';
import { CycleSearch } from './CycleSearch';
import { CycleToolbar } from './CycleToolbar';
import { takePendingRun } from './launchScreenCycleAutoPlay';
import { ScreenCycle } from './ScreenCycle';

/** Above an open sheet. */
const zIndex = 9999999;

/** Lies over the app and shows all that it can look like: with its buttons, by search, by keys, or by itself. */
export class DevScreenCycleOverlay extends Component {
  private readonly cycle = new ScreenCycle(() => new Promise((done) => this.forceUpdate(done)));
  private isSearching = false;
  private stopFollowingKeys?: () => void;

  componentDidMount(): void {
    this.stopFollowingKeys = followKeyPresses(this.handleKeyDown);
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
  private readonly openPanel = () => {
    gState.dropupContent = <DevUserThingie />;
    notify('dropupBox');
  };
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
      <Div makeScreenSize position="absolute" topNum={0} leftNum={0} zIndex={zIndex} pointerEvents="box-none">
        {cycle.problem && <CycleProblemView cycle={cycle} problem={cycle.problem} />}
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
      </Div>
    );
  }
}
