import { getHeaderContent } from '@/components/taskScreens/getHeaderContent';
import { goToHeading } from '@/platform/touch/announce';
import { gState } from '@/state/core/gState';
import { getPlainText } from '@/texts/getPlainText';

/** Who listens or uses the keyboard is still on the button that led here, and gets to what there is to do now. */
export function announceStep(): void {
  const lines = [getHeaderContent() ?? gState.activeFlowScreen?.getText() ?? []].flat();
  goToHeading(lines.map((line) => getPlainText([line].flat())).join(' '));
}
