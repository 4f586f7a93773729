import { build } from '@/platform/build';
import { haptics } from '@/platform/haptics';
import { addStandardArg, doEval } from '@/state/core/evalsObj';

const hapticIds = [
  'Selection',
  'Light',
  'Medium',
  'Heavy',
  'Rigid',
  'Soft',
  'Success',
  'Warning',
  'Error',
] as const;

export type HapticId = (typeof hapticIds)[number];

/** Plays haptic feedback, a light one unless told otherwise. */
export function doHaptic(id?: HapticId): void {
  if (globalThis.turnOffHaptics) return;
  addStandardArg('Haptics', haptics);
  if (doEval('doHaptic', id)) return;
  const wanted = id ?? 'Light';
  // Settings from the server can hold anything.
  if (hapticIds.includes(wanted)) haptics.play(wanted);
  else if (build.isDev) console.log(`Unknown haptic id: ${wanted}`);
}

globalThis.doHaptic = doHaptic;
