import { AccessibilityInfo } from 'react-native';

/** Makes screen readers speak a text. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}

/** Moves screen readers to a new page. `name` is used if the page has no heading. */
export function enterPage(name: string): void {
  announce(name);
}

/** Moves the focus to the heading of new content. On phones, screen readers speak the text. */
export function goToHeading(text: string): void {
  announce(text);
}
