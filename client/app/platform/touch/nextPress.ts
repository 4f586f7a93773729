/**
 * Calls the listener once, after the next press anywhere. Only needed in browsers, which block some actions until then.
 */
export function onNextPress(_listener: () => void): void {}
