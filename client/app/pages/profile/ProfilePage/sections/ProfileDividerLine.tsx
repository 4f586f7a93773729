import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import type { paramsProfilePage } from '../paramsProfilePage';

export function ProfileDividerLine({
  params,
}: {
  params: typeof paramsProfilePage.dividerLine;
}): ReactElement {
  return <Div makeStandardWidth {...params} />;
}
