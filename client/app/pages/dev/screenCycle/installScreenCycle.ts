import { runDevPageSetup } from '../scenes/runDevPageSetup';
import { DevScreenCycleOverlay } from './DevScreenCycleOverlay';
import { launchScreenCycleAutoPlay } from './launchScreenCycleAutoPlay';

/** The root container draws the overlay, a grand tour starts the run, and a left task asks for the next set-up. */
Object.assign(globalThis, {
  DevScreenCycleOverlay,
  launchScreenCycleAutoPlay,
  runDevPageSetup,
} satisfies Partial<typeof globalThis>);
