import type { ReactElement } from 'react';

/**
 * Renders an element once, hidden, so that its first real render is fast: browsers take three times as long for code
 * and pictures they haven't used yet. Does nothing on phones, where the code is compiled.
 */
export function drawAhead(_element: ReactElement): void {}
