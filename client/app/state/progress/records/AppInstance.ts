import { ensureDateClass } from '@/state/time/time';
import { ensureTimes, getIfInPast, restoreList } from './conversions';
import { Notification, planAnew } from './Notification';
import type { StoredRecord } from './storedRecord';

/** The result of the permission check: a word, or the push service's number. */
export type PermissionStatus = string | number;

/** Copied from the stored record if truthy. */
const plainOptionalFields = [
  'isIos',
  'isAndroid',
  'isWeb',
  'isApp',
  'model',
  'isEmulator',
  'nativeBuildVersion',
  'timesUserSaidYesToNotifications',
  'timesUserSaidNotNowToNotifications',
  'pushToken',
  'pushToStartTokens',
  'perActivityTokens',
  'permissionStatus',
  'permissionStatusIOS',
] as const;

/** A device on which the learner uses the app. */
export class AppInstance {
  id: string;
  userId?: string | null;
  deviceId?: unknown;
  /** The UTC days on which the app was opened there, oldest first. */
  daysOfActivity: Date[];
  appOwnership?: string | null;
  deviceYearClass?: number | null;
  ifNotificationsArePresumedAllowed?: boolean;
  isIos?: true;
  isAndroid?: true;
  isWeb?: true;
  isApp?: true;
  /** Only on iOS. */
  model?: string;
  isEmulator?: true;
  nativeBuildVersion?: string;
  /** After a restart these times are texts. Only their number is read. */
  timesUserSaidYesToNotifications?: (Date | string)[];
  timesUserSaidNotNowToNotifications?: (Date | string)[];
  pushToken?: string;
  pushToStartTokens?: Record<string, string>;
  perActivityTokens?: unknown;
  whenNotificationDialogueWasShown?: Date;
  permissionStatus?: PermissionStatus;
  permissionStatusIOS?: PermissionStatus;
  lastNotificationPermissionCheck?: Date;
  notifications?: Notification[];
  /** When the device last changed its record. The later of two copies is right. */
  lastClientUpdate?: Date;
  objectType: 'AppInstance';

  constructor(stored: StoredRecord) {
    this.id = stored.id;
    this.userId = stored.userId;
    this.deviceId = stored.deviceId;
    this.daysOfActivity = stored.daysOfActivity && ensureTimes(stored.daysOfActivity);
    this.appOwnership = stored.appOwnership;
    this.deviceYearClass = stored.deviceYearClass;
    this.ifNotificationsArePresumedAllowed = stored.ifNotificationsArePresumedAllowed;
    for (const name of plainOptionalFields) if (stored[name]) Object.assign(this, { [name]: stored[name] });
    for (const name of [
      'whenNotificationDialogueWasShown',
      'lastNotificationPermissionCheck',
      'lastClientUpdate',
    ] as const) {
      if (stored[name]) this[name] = ensureDateClass(stored[name] as string);
    }
    if (stored.notifications) {
      this.notifications = restoreList(stored.notifications, Notification);
    }
    this.objectType = 'AppInstance';
  }

  getId(): string {
    return this.id;
  }

  setUserId(userId: string): void {
    this.change({ userId });
  }

  getDaysOfActivity(): Date[] {
    return this.daysOfActivity;
  }

  addDayOfActivity(time: Date): void {
    if (!(time instanceof Date)) throw new Error('138cf93e9e');
    this.change({ daysOfActivity: [...(this.daysOfActivity ?? []), time] });
  }

  getNotifications(): Notification[] {
    return this.notifications ?? [];
  }

  getPastNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => getIfInPast(notification.getWhen()));
  }

  getFutureNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => !getIfInPast(notification.getWhen()));
  }

  getPastNotificationsCount(): number {
    return this.getPastNotifications().length;
  }

  getFutureNotificationsCount(): number {
    return this.getFutureNotifications().length;
  }

  setFutureNotifications(notifications: Notification[]): void {
    this.change({ notifications: planAnew(this.getNotifications(), notifications) });
  }

  getIfToAskForNotificationPermission(): boolean {
    return !(this.getIfNotificationDialogueHasBeenShown() && this.getIfUserHasSaidNotNowToNotifications());
  }

  getIfPermissionStatusHasBeenChecked(): boolean {
    return Boolean(this.permissionStatus);
  }

  getIfNotificationsAreGranted(): boolean {
    return this.permissionStatus === 'granted';
  }

  getIfNotificationsAreDenied(): boolean {
    return this.permissionStatus === 'denied';
  }

  setPermissionStatus(permissionStatus: PermissionStatus): void {
    this.change({ permissionStatus });
  }

  setPermissionStatusIOS(permissionStatusIOS: PermissionStatus): void {
    this.change({ permissionStatusIOS });
  }

  setIfNotificationsArePresumedAllowed(ifNotificationsArePresumedAllowed: boolean): void {
    this.change({ ifNotificationsArePresumedAllowed });
  }

  getIfNotificationsArePresumedAllowed(): boolean | undefined {
    return this.ifNotificationsArePresumedAllowed;
  }

  setLastNotificationPermissionCheck(lastNotificationPermissionCheck: Date): void {
    this.change({ lastNotificationPermissionCheck });
  }

  getLastNotificationPermissionCheck(): Date | undefined {
    return this.lastNotificationPermissionCheck;
  }

  getIfUserHasSaidYesToNotifications(): boolean {
    return Boolean(this.timesUserSaidYesToNotifications?.length);
  }

  getIfUserHasSaidNotNowToNotifications(): boolean {
    return Boolean(this.timesUserSaidNotNowToNotifications?.length);
  }

  userSaidYesToNotifications(): void {
    const earlier = this.timesUserSaidYesToNotifications ?? [];
    this.change({ timesUserSaidYesToNotifications: [...earlier, new Date()] });
  }

  userSaidNotNowToNotifications(): void {
    const earlier = this.timesUserSaidNotNowToNotifications ?? [];
    this.change({ timesUserSaidNotNowToNotifications: [...earlier, new Date()] });
  }

  getIfNotificationDialogueHasBeenShown(): boolean {
    return Boolean(this.whenNotificationDialogueWasShown);
  }

  specifyThatNotificationDialogueWasShown(): void {
    this.change({ whenNotificationDialogueWasShown: new Date() });
  }

  getPushToken(): string | undefined {
    return this.pushToken;
  }

  setPushToken(pushToken: string): void {
    this.change({ pushToken });
  }

  getPushToStartToken(key: string): string | null | undefined {
    return this.pushToStartTokens ? this.pushToStartTokens[key] : null;
  }

  setPushToStartToken(key: string, token: string): void {
    this.change({ pushToStartTokens: { ...this.pushToStartTokens, [key]: token } });
  }

  getPushToStartTokens(): Record<string, string> {
    return this.pushToStartTokens ?? {};
  }

  /** Changes the device's own record. Its time is always the latest, even if the clock was set back. */
  change(fields: Partial<AppInstance>): void {
    const ms = Math.max(Date.now(), Number(this.lastClientUpdate ?? 0) + 1);
    Object.assign(this, fields, { lastClientUpdate: new Date(ms) });
  }
}
