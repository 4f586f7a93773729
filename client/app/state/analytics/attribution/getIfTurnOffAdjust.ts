import { outsideServices } from '@/platform/services/outsideServices';
import { settings } from '@/state/core/settings';

/** Returns whether attribution (which advertisement led to the installation) is off. */
export function getIfTurnOffAdjust(): boolean {
  const { turnOffAdjust, adjustId, adjustEvents } = settings;
  return !outsideServices.attribution || Boolean(turnOffAdjust) || !adjustId || !adjustEvents;
}
