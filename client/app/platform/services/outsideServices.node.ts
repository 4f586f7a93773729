import type { outsideServices as services } from './outsideServices';

/** Outside a phone there are none. Tests put theirs here. */
export const outsideServices: typeof services = {};
