import { getHeaderContent } from '@/components/taskScreens/getHeaderContent';
import { announce } from '@/platform/touch/announce';
import { gState } from '@/state/core/gState';
import { getPlainText } from '@/texts/getPlainText';

/** Who listens is still on the button that led here, and hears what there is to do now. */
export function announceStep(): void {
  const lines = [getHeaderContent() ?? gState.activeFlowScreen?.getText() ?? []].flat();
  announce(lines.map((line) => getPlainText([line].flat())).join(' '));
}
