import type { OlderStore } from './olderStore';

/** Outside a device there is nothing to carry over. */
export const olderStore: OlderStore | null = null;
