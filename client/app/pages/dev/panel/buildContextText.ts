import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { collectGStateContext } from '../playPages/collectGStateContext';

/** Returns a template for a message about the screen: page, window size and active objects. */
export function buildContextText(
  where = [`Page: ${gState.activePage || '(unknown)'}`],
  details: string[] = [],
): string {
  const { devWidth, origWidth, devHeight, origHeight } = settings;
  const [width, height] = [devWidth || origWidth || 0, devHeight || origHeight || 0].map(Math.round);
  const context = Object.entries(collectGStateContext()).filter(([, value]) => value);
  return [
    '[',
    'Auto-generated code reference (see mdDocs/devStuff/AI_DevViewDevString.md)',
    ...where,
    `Viewport: ${width}x${height}`,
    ...details,
    ...context.map(([name, value]) => `${name}: ${value}`),
    ']',
    '',
    '[fill in message here]',
  ].join('\n');
}
