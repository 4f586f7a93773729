/** Calls once, right after the next press on anything. Only browsers have things that wait for one. */
export function onNextPress(_listener: () => void): void {}
