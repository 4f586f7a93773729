import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';

interface ColumnWithFooterProps {
  /** It scrolls where large texts need more room than there is. */
  children: ReactNode;
  /** In the middle of the free room unless told otherwise. */
  startAtTop?: boolean;
  /** Always in reach. */
  footer: ReactNode;
}

/** A page, or what a page shows under the guide's header. */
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
