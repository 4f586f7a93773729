import type { HapticId } from '@/components/generic/doHaptic';

/** Browsers have none. */
export const haptics = { play(_id: HapticId): void {} };
