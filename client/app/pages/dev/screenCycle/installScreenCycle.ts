import { DevScreenCycleOverlay } from './DevScreenCycleOverlay';
import { launchScreenCycleAutoPlay } from './launchScreenCycleAutoPlay';

/** The root container draws the one, a grand tour starts the other. */
Object.assign(globalThis, { DevScreenCycleOverlay, launchScreenCycleAutoPlay } satisfies Partial<
  typeof globalThis
>);
