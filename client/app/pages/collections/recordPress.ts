import { gState } from '@/state/core/gState';

/** Records a press for error reports. */
export function recordPress(control: string, id = ''): void {
  gState.buttonPressHistory.push([control, id, `<${gState.activePage}>`].filter(Boolean).join(' '));
}
