export type DevTools = typeof import('../dev/devTools');

/** Loads the developer tools. Must be their only import, so that learners' browsers never download them. */
export const loadDevTools = (): Promise<DevTools> => import('../dev/devTools');

globalThis.loadDevTools = loadDevTools;
