import type { ReactElement, ReactNode } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { videoTestParams as params } from './videoTestParams';

/** A grey box with an optional title. */
export function Panel({ title, children, ...props }: DivProps & { title?: string; children?: ReactNode }) {
  return (
    <Div {...params.panel} {...props}>
      {title !== undefined && <Line text={title} makeBold />}
      {children}
    </Div>
  );
}

export function Line(props: DivProps): ReactElement {
  return <Div {...params.text} {...props} />;
}
