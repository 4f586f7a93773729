import type { OlderStore } from './olderStore';

/** In the browser the app has always used the browser's own store. */
export const olderStore: OlderStore | null = null;
