import { Fragment, type ReactElement, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';

const params = { fontSizeNum: 12, marginTopNum: 14, dividerColor: '#E6E6E6' };

/** Samples by their captions. */
export function Samples({ samples }: { samples: Record<string, ReactNode> }): ReactElement {
  const { dividerColor, ...text } = params;
  return (
    <>
      {Object.entries(samples).map(([label, sample]) => (
        <Fragment key={label}>
          <Div text={label} {...text} />
          {sample}
        </Fragment>
      ))}
    </>
  );
}

export function Divider(): ReactElement {
  return <Div heightNum={1} backgroundColor={params.dividerColor} marginTopNum={params.marginTopNum} />;
}
