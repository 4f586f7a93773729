import { getHeaderContent } from '@/components/taskScreens/getHeaderContent';
import { goToHeading } from '@/platform/touch/announce';
import { gState } from '@/state/core/gState';
import { getPlainText } from '@/texts/getPlainText';

/** Moves the focus from the pressed button to the heading of the new step, for screen readers and keyboards. */
export function announceStep(): void {
  const lines = [getHeaderContent() ?? gState.activeFlowScreen?.getText() ?? []].flat();
  goToHeading(lines.map((line) => getPlainText([line].flat())).join(' '));
}
