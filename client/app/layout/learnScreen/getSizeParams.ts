import { gState } from '@/state/core/gState';
import type { SizeParams } from './SizeParams';

/** The sizes of the learn screen, planned now if nobody has done so yet. */
export function getSizeParams(): SizeParams {
  if (!gState.sizeParams) globalThis.calculateSizeParams?.();
  if (!gState.sizeParams) throw new Error('6fa6215ba7');
  return gState.sizeParams;
}
