import type { ReactNode } from 'react';

/** Browsers have no native tab bar. */
export function NativeTabs({ children }: { children: ReactNode }): ReactNode {
  return children;
}
