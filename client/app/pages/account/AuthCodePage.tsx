import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { InputField } from '@/components/generic/inputField/InputField';
import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { useTopics } from '@/components/generic/useTopics';
import { TopBar } from '@/components/topBar/TopBar';
import { palette } from '@/layout/palette';
import { cw } from '@/layout/units';
import { createLogInRequest } from '@/navFlow/account/logInRequest';
import { PageSettings } from '@/navFlow/PageSettings';
import { build } from '@/platform/device/build';
import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { settings } from '@/state/core/settings';
import { trans } from '@/texts/trans';
import { Page } from '../Page';
import { assumedNonKeyboardHeight } from './assumedNonKeyboardHeight';
import { getIfAllInputFieldsAreValid } from './getIfAllInputFieldsAreValid';
import { HeaderWithIcon } from './HeaderWithIcon';
import { tryAuthCodeSubmit } from './tryAuthCodeSubmit';

const authCodePageParams = {
  message: { color: palette.headline, boldLevel: 2, fontSizeFS: 14, lineHeightFS: 20, marginTopCW: 24 },
  button: { textId: 'Continue', marginBottomCW: 24 },
} as const;

const authCodePageSettings = new PageSettings({ topBar: { showBackIcon: true }, path: '/login-code' });

/** Sends a log-in code to the learner's address and asks for it. */
export class AuthCodePage extends Page<object, { codeCouldNotBeSent: boolean }> {
  state = { codeCouldNotBeSent: false };

  constructor(props: object) {
    super(props, 'AuthCodePage', authCodePageSettings);
    gState.activeInputFields = [
      new InputFieldObj({
        id: 'auth-code',
        initiallySelected: true,
        onSubmit: tryAuthCodeSubmit,
        page: 'AuthCodePage',
      }),
    ];
  }

  extraComponentDidMount(): void {
    this.sendAuthCode();
  }

  async sendAuthCode(): Promise<void> {
    // The screen cycle must send no mail
    if (globalThis.devScreenCycleActive) return;
    const isTriedOut = build.isDev && settings.initialDevPage === 'AuthCodePage';
    if (isTriedOut && !gState.emailGivenInAuthFlow && !gState.phoneNumberGivenInAuthFlow) return;
    try {
      const body = createLogInRequest({ noEmail: 'e42448cdca', noPhoneNumber: '83fbdd7136' });
      const reply = await request(`${getServerRoot()}/api/sendAuthCode`, { method: 'POST', body });
      if (reply !== 'Success') throw new Error('No code was sent');
    } catch (error) {
      report('4b1ffeda5d', error);
      if (gState.activePage !== 'AuthCodePage') return;
      this.setState({ codeCouldNotBeSent: true });
    }
  }

  render(): ReactElement {
    const email = gState.emailGivenInAuthFlow ?? '[email missing]';
    return (
      <Div makeScreenWidth heightNum={assumedNonKeyboardHeight()} alignItems="center">
        <TopBar />
        <HeaderWithIcon />
        <Div
          text={
            this.state.codeCouldNotBeSent
              ? trans('Something went wrong, and no code was sent. Please go back and try again.')
              : trans("We've sent a code to [email]. If it doesn't arrive, check your spam folder.", email)
          }
          aria-live="polite"
          {...authCodePageParams.message}
          makeButtonWidth
          textAlignCenter
        />
        <InputField id="auth-code" />
        <Div flexGrow />
        <AuthCodeButtonSection />
      </Div>
    );
  }
}

function AuthCodeButtonSection(): ReactElement {
  useTopics('Form-field-value was updated', 'Loading icon was turned on or off');
  const { textId, marginBottomCW } = authCodePageParams.button;
  return (
    <Button
      textId={textId}
      marginBottom={cw(marginBottomCW)}
      inactive={!getIfAllInputFieldsAreValid()}
      onPress={tryAuthCodeSubmit}
    />
  );
}
