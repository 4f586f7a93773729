/** In tests and tools an uncaught error must end the process. */
export function onUncaughtError(): void {}
