import { goOnFromGuidePage } from './goOnFromGuidePage';

export function sayYesToReminders(): void {
  globalThis.userSaidYesToNotifications?.();
  goOnFromGuidePage();
}

export function sayNotNowToReminders(): void {
  globalThis.userSaidNotNowToNotifications?.();
  goOnFromGuidePage();
}
