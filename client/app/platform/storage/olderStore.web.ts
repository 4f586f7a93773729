import type { OlderStore } from './olderStore';

/** Nothing to migrate: in browsers, the app has always used localStorage. */
export const olderStore: OlderStore | null = null;
