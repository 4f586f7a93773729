import { gState } from '@/state/core/gState';

/** Error reports tell what was pressed last. */
export function notePress(control: string, id = ''): void {
  gState.buttonPressHistory.push([control, id, `<${gState.activePage}>`].filter(Boolean).join(' '));
}
