export type DevTools = typeof import('../dev/devTools');

/** Loads the code for developers. The only import of it, so that learners' browsers never fetch it. */
export const loadDevTools = (): Promise<DevTools> => import('../dev/devTools');

globalThis.loadDevTools = loadDevTools;
