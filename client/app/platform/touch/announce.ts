import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what people who see notice by themselves. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}
