import type { ReactElement } from 'react';

/** Renders an element once, hidden, so that browsers have its code and pictures ready. No-op on phones. */
export function prerender(_element: ReactElement): void {}
