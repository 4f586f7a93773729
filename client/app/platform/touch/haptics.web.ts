import type { HapticId } from './haptics';

/** Browsers have no haptics. */
export const haptics = { play(_id: HapticId): void {} };
