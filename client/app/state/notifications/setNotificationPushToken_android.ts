import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';

/** Stores the device's push token. The token is a secret: never show or log it. */
export async function setNotificationPushToken_android(): Promise<string | undefined> {
  const { appInstance } = gState;
  const token = await notifications.getPushToken();
  if (!token || !appInstance) return undefined;
  if (token !== appInstance.getPushToken()) appInstance.setPushToken(token);
  return token;
}
