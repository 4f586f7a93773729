import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { profilePageStyleParams } from '../paramsProfilePage';

interface ProfileSectionHeaderProps {
  text: string;
  params: { fontSizeFS: number; boldLevel: number; color: string };
}

export function ProfileSectionHeader({ text, params }: ProfileSectionHeaderProps): ReactElement {
  return (
    <Div
      role="heading"
      text={text}
      {...params}
      makeStandardWidth
      marginBottomCW={profilePageStyleParams.marginBottomHeaderCW}
    />
  );
}
