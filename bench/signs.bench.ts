import type { Page } from 'playwright-core';
import { closeApp, openApp } from '../e2e/app';
import type { BenchRow } from './row';

/** A phone's processor is about four times slower than this one. */
const CPU_SLOWDOWN = 4;

/** Milliseconds from a step in the page until a video plays. */
function timeUntilPlaying(page: Page, step: 'press Continue' | 'play a bare video'): Promise<number> {
  return page.evaluate(async (what) => {
    const playing = new Promise<number>((resolve) => {
      document.addEventListener('playing', () => resolve(performance.now()), { capture: true, once: true });
    });
    const bare = document.createElement('video');
    const source = document.querySelector('video')!.src;
    const button = [...document.querySelectorAll<HTMLElement>('[role=button]')].find((element) =>
      element.textContent!.includes('Continue'),
    )!;
    const start = performance.now();
    if (what === 'press Continue') button.click();
    else {
      Object.assign(bare, { muted: true, src: source });
      document.body.append(bare);
      bare.play();
    }
    return (await playing) - start;
  }, step);
}

async function measure(step: Parameters<typeof timeUntilPlaying>[1]): Promise<number> {
  const page = await openApp({ path: '/lesson/STATICS_Onboarding_lesson_2', cpuSlowdown: CPU_SLOWDOWN });
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 1);
  const ms = await timeUntilPlaying(page, step);
  await page.context().close();
  return ms;
}

export const rows: BenchRow[] = [
  {
    name: 'press on Continue until the next sign plays, processor slowed four times (baseline: a bare video element)',
    runs: 5,
    goal: { atMost: 100 },
    measure: () => measure('press Continue'),
    baseline: () => measure('play a bare video'),
    after: closeApp,
  },
];
