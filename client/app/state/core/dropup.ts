import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';

/** Opens a bottom sheet. Replaces the open one. */
export function openDropup(sheet: App.DropupContent): void {
  gState.dropupContent = sheet;
  notify('dropupBox');
}

export function closeDropup(): void {
  gState.dropupContent = null;
  notify('dropupBox');
}

/** Runs a handler of the open sheet, then closes that sheet. A sheet that the handler opened stays. */
export function closeDropupAfter(handler: () => void): void {
  const sheet = gState.dropupContent;
  // Second press of a double tap
  if (!sheet) return;
  handler();
  if (gState.dropupContent === sheet) closeDropup();
}
