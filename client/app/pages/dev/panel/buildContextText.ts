import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { collectGStateContext } from '../playPages/collectGStateContext';

/** What a developer's message about the screen begins with: where the app stands, and room for the message. */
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
