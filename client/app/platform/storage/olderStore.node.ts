import type { OlderStore } from './olderStore';

/** Nothing to migrate in Node. */
export const olderStore: OlderStore | null = null;
