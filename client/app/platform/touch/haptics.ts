import * as Haptics from 'expo-haptics';

const { ImpactFeedbackStyle: Impact, NotificationFeedbackType: Outcome } = Haptics;

const requests = {
  Selection: () => Haptics.selectionAsync(),
  Light: () => Haptics.impactAsync(Impact.Light),
  Medium: () => Haptics.impactAsync(Impact.Medium),
  Heavy: () => Haptics.impactAsync(Impact.Heavy),
  Rigid: () => Haptics.impactAsync(Impact.Rigid),
  Soft: () => Haptics.impactAsync(Impact.Soft),
  Success: () => Haptics.notificationAsync(Outcome.Success),
  Warning: () => Haptics.notificationAsync(Outcome.Warning),
  Error: () => Haptics.notificationAsync(Outcome.Error),
};

export type HapticId = keyof typeof requests;

export const haptics = {
  /** Starts a short vibration. Does nothing on devices without haptics. */
  play(id: HapticId): void {
    requests[id]().catch(() => undefined);
  },
};
