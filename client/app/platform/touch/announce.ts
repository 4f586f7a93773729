import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what people who see notice by themselves. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}

/** Another page is on screen. Its name is needed only where no heading says it. */
export function enterPage(name: string): void {
  announce(name);
}

/** Leads the keyboard, and who listens, to the heading of what is new on the page. Phones say the text. */
export function goToHeading(text: string): void {
  announce(text);
}
