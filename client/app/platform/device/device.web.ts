import type { DeviceFacts } from './device';

/** A browser tells nothing that we would use. */
export const device: DeviceFacts = {
  name: null,
  model: null,
  yearClass: null,
  isPhysical: true,
  nativeBuildVersion: null,
  appOwnership: null,
};
