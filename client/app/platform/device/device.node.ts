import type { DeviceFacts } from './device';

/** Tests set single fields. */
export const device: DeviceFacts = {
  name: null,
  model: null,
  yearClass: null,
  isPhysical: false,
  nativeBuildVersion: null,
  appOwnership: null,
};
