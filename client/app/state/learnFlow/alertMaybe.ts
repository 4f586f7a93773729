import { showAlert } from '@/platform/touch/alert';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { waitNMs } from '@/state/time/time';

const FLASH_MESSAGE_MS = 1500;

/** Shows a native alert. Bots can't close one, so they get a flash message instead. */
export async function alertMaybe(text: string): Promise<void> {
  if (!gState.playthroughMode && !settings.playthroughTurnedOff) {
    showAlert(text);
    return;
  }
  setFlashMessage(`[alert] ${text}`);
  await waitNMs(FLASH_MESSAGE_MS);
  setFlashMessage(null);
}

globalThis.alertMaybe = alertMaybe;
