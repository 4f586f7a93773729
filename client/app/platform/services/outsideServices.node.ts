import type { outsideServices as services } from './outsideServices';

/** Empty in Node. Tests add their own services. */
export const outsideServices: typeof services = {};
