const listeners: (() => void)[] = [];

export function onBackButton(listener: () => void): void {
  listeners.push(listener);
}

/** Presses the back button, for tests. */
export function pressBackButton(): void {
  for (const listener of listeners) listener();
}
