import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import type { paramsProfilePage } from '../paramsProfilePage';

interface LabelAndValueProps {
  label: string;
  value: string;
  params: typeof paramsProfilePage.progressSection.statsRow.cardText;
}

export function LabelAndValue({ label, value, params }: LabelAndValueProps): ReactElement {
  const { label: labelStyle, value: valueStyle, ...box } = params;
  return (
    <Div alignItems="center" {...box}>
      <Div text={label} {...labelStyle} textAlignCenter />
      <Div text={value} {...valueStyle} textAlignCenter />
    </Div>
  );
}
