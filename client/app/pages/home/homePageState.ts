import type { ModuleId } from '@/state/content/data/contentRecords';

/** How much of a module is rendered. 0: a placeholder. 1: tiles. 2: also pictures. 3: also press overlays. */
export type HydrationLevel = 0 | 1 | 2 | 3;

/** State of the course map, in memory only. A log-out doesn't reset it. */
export const homePageState = {
  /** The module at which the map was opened. */
  startModuleIndex: 0,
  /** The module in view. */
  activeModuleIndex: 0,
  scrollButtonVisible: false,
  scrollingIsOngoing: false,
  lastScrollDirection: 'none' as 'none' | 'down' | 'up',
  /** Missing modules have level 0. */
  moduleLevels: new Map<ModuleId, HydrationLevel>(),
  /** Scroll offset and next lesson at the time when a lesson was opened from the map. */
  savedScrollY: null as number | null,
  savedNextLessonId: null as string | null,
  /** Whether the map opens at `savedScrollY` next time. */
  hasReturnState: false,
  suppressModuleIndexNotify: false,
  /** The offset at which the map opens without a saved one. */
  freshScrollOffset: null as number | null,
  /** A lesson is being entered from the map. */
  preserveScrollOnReturn: false,
  lastPreHydration: null as { startIdx: number; ids: ModuleId[] } | null,
};
