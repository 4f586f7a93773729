import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';

/** A caption with its sample below. */
export function Caption({ text, children }: { text: string; children?: ReactNode }): ReactElement {
  return (
    <>
      <Div text={text} fontSizeNum={11} color="#8A9096" marginTopNum={18} marginBottomNum={6} />
      {children}
    </>
  );
}
