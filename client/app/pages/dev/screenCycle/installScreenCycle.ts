import { runDevPageSetup } from '../scenes/runDevPageSetup';
import { DevScreenCycleOverlay } from './DevScreenCycleOverlay';
import { launchScreenCycleAutoPlay } from './launchScreenCycleAutoPlay';

/** Globals for the root container, the grand tour and the task preview. */
Object.assign(globalThis, {
  DevScreenCycleOverlay,
  launchScreenCycleAutoPlay,
  runDevPageSetup,
} satisfies Partial<typeof globalThis>);
