import type { HapticId } from '@/state/core/doHaptic';

/** Browsers have none. */
export const haptics = { play(_id: HapticId): void {} };
