import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { openUrl } from '@/platform/outside/openUrl';
import { settings } from '@/state/core/settings';
import { trans } from '@/texts/trans';
import type { SectionParams } from '../paramsProfilePage';
import { ProfileActionCards } from './ProfileActionCards';
import { ProfileSectionHeader } from './ProfileSectionHeader';

type Params = SectionParams<'supportSection'>;

/** Renders nothing in editions without a help centre. */
export function ProfileSupportSection({ params }: { params: Params }): ReactNode {
  if (!settings.feedbackUrl) return null;
  const { header, actionRows } = params;
  return (
    <Div alignItems="center">
      <ProfileSectionHeader text={trans('Support')} params={header} />
      <ProfileActionCards params={actionRows} onPress={() => openUrl(settings.feedbackUrl)} />
    </Div>
  );
}
