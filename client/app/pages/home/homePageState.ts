import type { ModuleId } from '@/state/content/data/contentRecords';

/**
 * 0: an empty place of the right height. 1: tiles. 2: also the pictures beside the path. 3: also what lies over a pressed
 * tile.
 */
export type HydrationLevel = 0 | 1 | 2 | 3;

/** What the course map remembers while the app runs. Nothing of it is stored, and a log-out leaves it alone. */
export const homePageState = {
  /** The module at which the map was opened. */
  startModuleIndex: 0,
  /** The module in view. */
  activeModuleIndex: 0,
  scrollButtonVisible: false,
  scrollingIsOngoing: false,
  lastScrollDirection: 'none' as 'none' | 'down' | 'up',
  /** A module that is missing has level 0. */
  moduleLevels: new Map<ModuleId, HydrationLevel>(),
  /** Where the map was when a lesson was entered from it, and the lesson that was next. */
  savedScrollY: null as number | null,
  savedNextLessonId: null as string | null,
  /** Whether the next map opens there. */
  hasReturnState: false,
  suppressModuleIndexNotify: false,
  /** Where the map opens when it does not return to an earlier place. */
  freshScrollOffset: null as number | null,
  /** A lesson is being entered from the map. */
  preserveScrollOnReturn: false,
  lastPreHydration: null as { startIdx: number; ids: ModuleId[] } | null,
};
