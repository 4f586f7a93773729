import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';

interface ColumnWithFooterProps {
  /** Scrolls if it is higher than the free space. */
  children: ReactNode;
  /** Aligns the content to the top. Default: centered. */
  startAtTop?: boolean;
  /** Always in view, under the content. */
  footer: ReactNode;
}

/** A column of scrolling content with a fixed footer. */
export function ColumnWithFooter({ children, startAtTop, footer }: ColumnWithFooterProps): ReactElement {
  return (
    <Div makeScreenWidth flexGrow extraStyleParams={{ flexShrink: 1 }}>
      <Div makeScrollable flexGrow putContentCenter={!startAtTop} putContentTopCenter={startAtTop}>
        {children}
      </Div>
      {footer}
    </Div>
  );
}
