import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';

/** Notes under which messages reach this device. The token is a secret: it is never shown or logged. */
export async function setNotificationPushToken_android(): Promise<string | undefined> {
  const { appInstance } = gState;
  const token = await notifications.getPushToken();
  if (!token || !appInstance) return undefined;
  if (token !== appInstance.getPushToken()) appInstance.setPushToken(token);
  return token;
}
