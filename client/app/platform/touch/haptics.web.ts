import type { HapticId } from './haptics';

/** Browsers have none. */
export const haptics = { play(_id: HapticId): void {} };
