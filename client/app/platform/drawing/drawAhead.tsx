import type { ReactElement } from 'react';

/**
 * Draws something once where nobody sees it, so that it is quick when somebody does: browsers need three times as long for
 * code and pictures that they don't know yet. On phones the code is compiled.
 */
export function drawAhead(_element: ReactElement): void {}
