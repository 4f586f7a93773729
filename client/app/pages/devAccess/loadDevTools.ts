export type DevTools = typeof import('../dev/devTools');

/** The one door to the developers' code. Nothing of it is fetched or run before somebody opens it. */
export const loadDevTools = (): Promise<DevTools> => import('../dev/devTools');

globalThis.loadDevTools = loadDevTools;
