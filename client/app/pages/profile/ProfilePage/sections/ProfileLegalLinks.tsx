import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { getUrlPrivacyPolicy, getUrlTermsOfService } from '@/state/logging/serverRoot';
import { trans } from '@/texts/trans';
import { paramsProfilePage } from '../paramsProfilePage';

export function ProfileLegalLinks(): ReactElement {
  return (
    <Div>
      <ProfileLegalLink text={trans('Privacy Policy')} url={getUrlPrivacyPolicy()} />
      <ProfileLegalLink text={trans('Terms & Conditions')} url={getUrlTermsOfService()} />
    </Div>
  );
}

function ProfileLegalLink({ text, url }: { text: string; url: string }): ReactElement {
  return (
    <Div
      role="link"
      aria-label={text}
      text={`${text}  🔗`}
      {...paramsProfilePage.legalLinks.link}
      makeStandardWidth
      justifyContent="center"
      onPress={() => openInAppBrowser(url)}
    />
  );
}
