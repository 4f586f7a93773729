/** Signs and illustrations on screen of which nothing has been shown yet. */
export const loadingPictures = new Set<object>();

/** Bots without a screen have nothing to load. */
export const getIfSignsWereShown = (): boolean => loadingPictures.size === 0;
