import type { ReactNode } from 'react';

/** Browsers have no bar of tabs. */
export function NativeTabs({ children }: { children: ReactNode }): ReactNode {
  return children;
}
