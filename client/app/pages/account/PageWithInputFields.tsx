import type { ReactElement } from 'react';
import { ButtonSection } from '@/components/generic/button/ButtonSection';
import { Div } from '@/components/generic/Div';
import { ActiveInputFields } from '@/components/generic/inputField/ActiveInputFields';
import { SubComponent } from '@/components/generic/SubComponent';
import { TopBar } from '@/components/topBar/TopBar';
import { nonKeyboardHeight } from '@/layout/barHeights';
import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { assumedNonKeyboardHeight } from './assumedNonKeyboardHeight';
import { createActiveField } from './createActiveField';
import { HeaderWithIcon } from './HeaderWithIcon';

/** A log-in page with one input field. Its button stays just above the keyboard. */
export class PageWithInputFields extends SubComponent {
  subTo = 'Keyboard toggle' as const;

  constructor(props: object) {
    super(props);
    const { activePage } = gState;
    if (activePage === 'LogInPage') createActiveField('email');
    else if (activePage === 'GiveNamePage') createActiveField('name');
    else report('InputFieldsPage');
  }

  render(): ReactElement {
    // Browsers don't report an open keyboard
    const height = build.isWeb ? assumedNonKeyboardHeight() : nonKeyboardHeight();
    return (
      <Div makeScreenWidth heightNum={height} alignItems="center">
        <TopBar />
        <HeaderWithIcon />
        <ActiveInputFields />
        <Div flexGrow />
        <ButtonSection />
      </Div>
    );
  }
}
