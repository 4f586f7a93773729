import { build } from '@/platform/device/build';
import { outsideServices } from '@/platform/services/outsideServices';
import { logToLogPage } from '@/state/core/logToLogPage';
import { settings } from '@/state/core/settings';
import { getAdjustIdAsync } from './getAdjustIdAsync';
import { getIfTurnOffAdjust } from './getIfTurnOffAdjust';

const DEVICE_ID_DELAY_MS = 5000;

let hasStarted = false;

/** Starts the attribution service, once per launch. Its replies are only logged. */
export function startAttribution(): void {
  if (hasStarted || getIfTurnOffAdjust()) return;
  hasStarted = true;
  const comment = build.isDev ? 'EnvironmentSandbox' : 'EnvironmentProduction';
  outsideServices.attribution?.start(settings.adjustId, build.isDev, (answer, payload) => {
    const params = payload as Record<string, unknown>;
    logToLogPage({ categoryLevels: ['Adjust', 'callback-listener', answer], comment, params });
  });
  setTimeout(getAdjustIdAsync, DEVICE_ID_DELAY_MS);
}
