import { Fragment, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { nonNavbarHeight } from '@/layout/barHeights';
import { PageSettings } from '@/navFlow/PageSettings';
import { createPage } from '@/pages/Page';
import { openUrl } from '@/platform/outside/openUrl';
import { settings } from '@/state/core/settings';
import { userIsLoggedIn } from '@/state/progress/userIsLoggedIn';
import { trans } from '@/texts/trans';
import { paramsProfilePage, type SectionParams } from './paramsProfilePage';
import { ProfileAccountSection } from './sections/ProfileAccountSection';
import { ProfileActionCards } from './sections/ProfileActionCards';
import { ProfileLegalLinks } from './sections/ProfileLegalLinks';
import { ProfileLogoutButton } from './sections/ProfileLogoutButton';
import { ProfilePageWhenNotLoggedIn } from './sections/ProfilePageWhenNotLoggedIn';
import { ProfileProgressSection } from './sections/ProfileProgressSection';
import { ProfileSectionHeader } from './sections/ProfileSectionHeader';

const profilePageSettings = new PageSettings({});

/** The learner's progress and account. */
export const ProfilePage = createPage('ProfilePage', profilePageSettings, () => {
  // Progress can come from another device while the page is open
  useTopics('Update profile-page', 'Update HomePage');
  const isLoggedIn = settings.disableLogin || userIsLoggedIn();
  return (
    <Div
      makeScreenWidth
      heightNum={nonNavbarHeight()}
      {...paramsProfilePage.page}
      makeScrollable
      alignItems="center"
    >
      {isLoggedIn ? <ProfilePageWhenLoggedIn /> : <ProfilePageWhenNotLoggedIn />}
    </Div>
  );
});

function ProfilePageWhenLoggedIn(): ReactElement {
  const { progressSection, accountSection, supportSection, dividerLine, logoutButton, bottomSpacer } =
    paramsProfilePage;
  const hasAccount = !settings.disableLogin;
  const sections = [
    <ProfileProgressSection key="progress" params={progressSection} />,
    hasAccount && <ProfileAccountSection key="account" params={accountSection} />,
    settings.feedbackUrl && <ProfileSupportSection key="support" params={supportSection} />,
  ].filter((section) => !!section);
  return (
    <Div alignItems="center">
      {sections.map((section, index) => (
        <Fragment key={section.key}>
          {index > 0 && <ProfileDividerLine params={dividerLine} />}
          {section}
        </Fragment>
      ))}
      {hasAccount && <ProfileLogoutButton params={logoutButton} />}
      <ProfileLegalLinks />
      <Div {...bottomSpacer} />
    </Div>
  );
}

function ProfileDividerLine({ params }: { params: typeof paramsProfilePage.dividerLine }): ReactElement {
  return <Div makeStandardWidth {...params} />;
}

type Params = SectionParams<'supportSection'>;

function ProfileSupportSection({ params }: { params: Params }): ReactElement {
  const { header, actionRows } = params;
  return (
    <Div alignItems="center">
      <ProfileSectionHeader text={trans('Support')} params={header} />
      <ProfileActionCards params={actionRows} onPress={() => openUrl(settings.feedbackUrl)} />
    </Div>
  );
}
