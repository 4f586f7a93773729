import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { openInAppBrowser } from '@/platform/outside/inAppBrowser';
import { getUrlPrivacyPolicy, getUrlTermsOfService } from '@/state/core/serverRoot';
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
  const { minHeightCW, link } = paramsProfilePage.legalLinks;
  return (
    <Div
      role="link"
      aria-label={text}
      text={`${text}  🔗`}
      {...link}
      minHeightCW={minHeightCW}
      makeStandardWidth
      justifyContent="center"
      onPress={() => openInAppBrowser(url)}
    />
  );
}
