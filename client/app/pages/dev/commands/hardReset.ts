import { build } from '@/platform/device/build';
import { randomClickBot } from '@/playthrough/RandomClickBot';
import { settings } from '@/state/core/settings';
import { doFullReset } from './doFullReset';

/** The full reset, which asks first. Only development builds have it by a link or from the console. */
export async function hardReset(): Promise<void> {
  if (build.isDev) await doFullReset();
}

/** Then the random-click bot begins with a new learner. */
export async function hardResetAlgo(): Promise<void> {
  await hardReset();
  if (!settings.playthroughTurnedOff) return;
  settings.playthroughTurnedOff = false;
  await randomClickBot.welcomeAlgo();
}

Object.assign(globalThis, { hardReset, hardResetAlgo } satisfies Partial<typeof globalThis>);
