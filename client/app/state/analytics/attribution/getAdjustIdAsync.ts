import { outsideServices } from '@/platform/services/outsideServices';
import { gState } from '@/state/core/gState';
import { waitNMs } from '@/state/time/time';
import { getIfTurnOffAdjust } from './getIfTurnOffAdjust';

/** Returns the attribution service's id of this device. Without a timeout, waits until the service responds. */
export async function getAdjustIdAsync(timeoutMs?: number): Promise<string | null> {
  if (getIfTurnOffAdjust()) return null;
  if (gState.adjustId) return gState.adjustId;
  const answer = askForId();
  return timeoutMs ? Promise.race([answer, waitNMs(timeoutMs).then(() => gState.adjustId)]) : answer;
}

async function askForId(): Promise<string | null> {
  const id = await outsideServices.attribution?.getDeviceId();
  if (id) gState.adjustId = id;
  return id || null;
}
