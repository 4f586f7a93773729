import { outsideServices } from '@/platform/services/outsideServices';
import { settings } from '@/state/core/settings';

/** Nobody asks which advertisement brought the learner here. */
export function getIfTurnOffAdjust(): boolean {
  const { turnOffAdjust, adjustId, adjustEvents } = settings;
  return !outsideServices.attribution || Boolean(turnOffAdjust) || !adjustId || !adjustEvents;
}
