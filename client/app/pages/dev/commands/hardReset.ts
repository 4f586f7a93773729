import { build } from '@/platform/device/build';
import { randomClickBot } from '@/playthrough/RandomClickBot';
import { settings } from '@/state/core/settings';
import { doFullReset } from './doFullReset';

/** Runs the full reset, in development builds only. For the console and links. */
export async function hardReset(): Promise<void> {
  if (build.isDev) await doFullReset();
}

/** Runs the full reset, then starts the random-click bot as a new learner. */
export async function hardResetAlgo(): Promise<void> {
  await hardReset();
  if (!settings.playthroughTurnedOff) return;
  settings.playthroughTurnedOff = false;
  await randomClickBot.welcomeAlgo();
}

Object.assign(globalThis, { hardReset, hardResetAlgo } satisfies Partial<typeof globalThis>);
