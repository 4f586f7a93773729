interface HydrateStep {
  /** What the modules shall show at least. */
  hydrate: 'Tiles' | 'Illustrations' | 'Overlays';
  /** How many modules ahead of the one in view. */
  forwardBuffer: number;
  msWait: number;
}

interface DehydrateStep {
  /** What they shall not show any more. */
  dehydrate: 'Tiles' | 'Illustrations+Overlays' | 'Overlays';
  /** Modules that lie further behind the one in view than this. */
  minDistanceBack: number;
  msWait: number;
}

export type HydrationStep = HydrateStep | DehydrateStep;

/**
 * What is drawn first, and what is cleared away. The first step that finds a module to change changes it by one level;
 * after its wait, the list begins anew.
 */
export const hydrationParams: { priority: Record<'scrolling' | 'notScrolling', HydrationStep[]> } = {
  priority: {
    scrolling: [{ hydrate: 'Tiles', forwardBuffer: 2, msWait: 30 }],
    notScrolling: [
      { hydrate: 'Tiles', forwardBuffer: 2, msWait: 30 },
      { hydrate: 'Illustrations', forwardBuffer: 2, msWait: 60 },
      { hydrate: 'Overlays', forwardBuffer: 1, msWait: 60 },
      { hydrate: 'Tiles', forwardBuffer: 3, msWait: 60 },
      { dehydrate: 'Tiles', minDistanceBack: 6, msWait: 60 },
    ],
  },
};
