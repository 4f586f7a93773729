import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { goPage } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import type { SectionParams } from '../paramsProfilePage';
import { ProfileActionCards } from './ProfileActionCards';
import { ProfileSectionHeader } from './ProfileSectionHeader';

type Params = SectionParams<'accountSection'>;

export function ProfileAccountSection({ params }: { params: Params }): ReactElement {
  const { header, accountInfo, actionRows } = params;
  const { nameOfUser, nameGivenInAuthFlow, userEmail, emailGivenInAuthFlow } = gState;
  return (
    <Div alignItems="center">
      <ProfileSectionHeader text={trans('Account')} params={header} />
      <Div makeStandardWidth gapCW={accountInfo.rowGapCW} marginBottomCW={accountInfo.marginBottomCW}>
        <InfoRow labelId="Name" value={nameOfUser || nameGivenInAuthFlow} params={accountInfo} />
        <InfoRow labelId="E-mail" value={userEmail || emailGivenInAuthFlow} params={accountInfo} />
      </Div>
      <ProfileActionCards params={actionRows} onPress={() => goPage('DeleteUserPage')} />
    </Div>
  );
}

interface InfoRowProps {
  labelId: TextId;
  value: string | null;
  params: Params['accountInfo'];
}

function InfoRow({ labelId, value, params }: InfoRowProps): ReactElement {
  const { labelWidthCW, fontSizeFS, colorLabel, colorValue } = params;
  return (
    <Div flexDirection="row">
      <Div
        textId={labelId}
        minWidthCW={labelWidthCW}
        fontSizeFS={fontSizeFS}
        color={colorLabel}
        extraStyleParams={{ flexShrink: 0 }}
      />
      <Div
        text={value ?? ''}
        fontSizeFS={fontSizeFS}
        color={colorValue}
        flexGrow
        extraStyleParams={{ flexShrink: 1, flexBasis: 0, minWidth: 0 }}
      />
    </Div>
  );
}
