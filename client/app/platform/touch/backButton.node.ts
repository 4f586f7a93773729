const listeners: (() => void)[] = [];

export function onBackButton(listener: () => void): void {
  listeners.push(listener);
}

/** Outside a device only tests press it. */
export function pressBackButton(): void {
  for (const listener of listeners) listener();
}
