import type { DeviceFacts } from './device';

/** Tests give single fields other values. */
export const device: DeviceFacts = {
  name: null,
  model: null,
  yearClass: null,
  isPhysical: false,
  nativeBuildVersion: null,
  appOwnership: null,
};
