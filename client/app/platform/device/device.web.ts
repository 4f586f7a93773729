import type { DeviceFacts } from './device';

/** Browsers report none of these facts. */
export const device: DeviceFacts = {
  name: null,
  model: null,
  yearClass: null,
  isPhysical: true,
  nativeBuildVersion: null,
  appOwnership: null,
};
