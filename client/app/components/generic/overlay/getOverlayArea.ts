import type { ViewStyle } from 'react-native';
import { gState } from '@/state/core/gState';
import type { OverlayHostProps } from './overlays';

/** Returns the area in which a host shows its overlay. Null if another host is active, or if the size is missing. */
export function getOverlayArea({
  hostId = 'global',
  scope,
  widthNum,
  heightNum,
}: OverlayHostProps): ViewStyle | null {
  if (hostId !== (gState.overlayHostId || 'global')) return null;
  if (scope !== 'scoped') return { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 };
  return widthNum && heightNum
    ? { position: 'absolute', top: 0, left: 0, width: widthNum, height: heightNum }
    : null;
}
