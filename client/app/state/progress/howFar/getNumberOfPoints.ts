import { gState } from '@/state/core/gState';

export function getNumberOfPoints(): number | null {
  return gState.statsObject?.getNumberOfPoints() ?? null;
}
