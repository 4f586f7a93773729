export type MakersTools = typeof import('../dev/makersTools');

/** The one door to the makers' code. Nothing of it is fetched or run before somebody opens it. */
export const loadMakersTools = (): Promise<MakersTools> => import('../dev/makersTools');

globalThis.loadMakersTools = loadMakersTools;
