import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Drawer, Listed } from './Drawer';

/** Some lessons. Each sign has a still and a video. */
const filesAhead = 200;

/**
 * Has drawn what comes in the course after that for which learners ask, and whole stories, for which they would wait longest.
 * All that waits while anybody waits for a drawing. Gives the function that tells what was asked for.
 */
export function drawAhead(drawer: Drawer, list: Listed, folder: string): (address: string) => void {
  const addresses = [...list.keys()];
  const noted = new Set<string>();
  const next: string[] = [];
  let isDrawing = false;

  async function drawNext(): Promise<void> {
    if (isDrawing) return;
    isDrawing = true;
    for (let address = next.shift(); address; address = next.shift()) {
      if (existsSync(join(folder, list.get(address)!.file))) continue;
      while (drawer.isBusy()) await wait(1000);
      // Whoever asks for it learns what is wrong
      await drawer.draw(address).catch(() => {});
    }
    isDrawing = false;
  }

  function drawLater(some: string[]): void {
    const news = some.filter((address) => !noted.has(address));
    for (const address of news) noted.add(address);
    next.push(...news);
    void drawNext();
  }

  const goOnAfter = (address: string) => {
    const place = addresses.indexOf(address);
    drawLater(addresses.slice(place, place + filesAhead));
  };
  goOnAfter(addresses[0]!);
  drawLater(addresses.filter((address) => address.startsWith('signs/') && list.get(address)!.isLong));
  return goOnAfter;
}
