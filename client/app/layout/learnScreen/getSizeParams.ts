import { gState } from '@/state/core/gState';
import type { SizeParams } from './SizeParams';

/** Returns the sizes of the learn screen. Computes them if that hasn't been done yet. */
export function getSizeParams(): SizeParams {
  if (!gState.sizeParams) globalThis.calculateSizeParams?.();
  if (!gState.sizeParams) throw new Error('6fa6215ba7');
  return gState.sizeParams;
}
