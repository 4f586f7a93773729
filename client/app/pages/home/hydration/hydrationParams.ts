interface HydrateStep {
  /** Minimum content of the modules. */
  hydrate: 'Tiles' | 'Illustrations' | 'Overlays';
  /** Number of modules on each side of the active one. */
  forwardBuffer: number;
  msWait: number;
}

interface DehydrateStep {
  /** Content to remove from modules. */
  dehydrate: 'Tiles' | 'Illustrations+Overlays' | 'Overlays';
  /** Affects modules further behind the active one than this many modules. */
  minDistanceBack: number;
  msWait: number;
}

export type HydrationStep = HydrateStep | DehydrateStep;

/** Steps by priority. The first one that finds a module changes it by one level, then the list starts again. */
export const hydrationParams: { priority: Record<'scrolling' | 'notScrolling', HydrationStep[]> } = {
  priority: {
    scrolling: [{ hydrate: 'Tiles', forwardBuffer: 4, msWait: 16 }],
    notScrolling: [
      { hydrate: 'Tiles', forwardBuffer: 2, msWait: 16 },
      { hydrate: 'Overlays', forwardBuffer: 1, msWait: 16 },
      // Distance of a quick flick
      { hydrate: 'Tiles', forwardBuffer: 12, msWait: 16 },
      { hydrate: 'Illustrations', forwardBuffer: 3, msWait: 60 },
      { dehydrate: 'Tiles', minDistanceBack: 12, msWait: 60 },
    ],
  },
};
