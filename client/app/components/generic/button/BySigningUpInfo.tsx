import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { widthMainLearnContent } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { setPermVar } from '@/state/storage/setPermVars';
import { distanceButtonsToScreenBottom } from './buttonMeasures';
import { Checkbox } from './Checkbox';

const TOP_TO_BOTTOM_PADDING = 0.5;

/** The line with which learners accept the terms. A press anywhere on it ticks the box or clears it. */
export class BySigningUpInfo extends SubComponent {
  constructor(props: object) {
    super(props);
    this.subTo = 'TOS checkbox was updated';
  }

  private readonly onPress = () => {
    gState.buttonPressHistory.push(`BySigningUpInfo <${gState.activePage}>`);
    gState.tosCheckButtonValue = gState.tosCheckButtonValue ? 0 : 1;
    notify('TOS checkbox was updated');
    setPermVar('tosCheckButtonValue', gState.tosCheckButtonValue);
  };

  render(): ReactElement {
    const isAccepted = Boolean(gState.tosCheckButtonValue);
    const paddingBottom = distanceButtonsToScreenBottom();
    return (
      <Div
        label="BySigningUpInfo"
        role="checkbox"
        aria-checked={isAccepted}
        onPress={this.onPress}
        widthNum={widthMainLearnContent()}
        putSelfCenterHorizontal
        putContentCenter
        flexDirection="row"
        paddingTopNum={paddingBottom * TOP_TO_BOTTOM_PADDING}
        paddingBottomNum={paddingBottom}
      >
        <Checkbox isSelected={isAccepted} marginLeft={0} />
        <Div
          textId="I accept Terms Of Service and Privacy Policy"
          fontSizeFS={12}
          boldLevel={2}
          color="#011E2B"
          marginTopCW={1.4}
          paddingRightCW={8}
          extraStyleParams={{ flexShrink: 1 }}
        />
      </Div>
    );
  }
}
