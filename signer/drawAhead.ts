import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Drawer, Listed } from './Drawer';

/** Some lessons: each sign has a still and a video. */
const filesAhead = 200;

/**
 * Prefetches whole stories, since learners would wait longest for them, and returns a function that prefetches the files
 * after a key in course order. Pauses while somebody waits for a drawing.
 */
export function drawAhead(drawer: Drawer, list: Listed, folder: string): (key: string) => void {
  const keys = [...list.keys()];
  const queued = new Set<string>();
  const queue: string[] = [];
  let isDrawing = false;

  async function drawQueued(): Promise<void> {
    if (isDrawing) return;
    isDrawing = true;
    for (let key = queue.shift(); key; key = queue.shift()) {
      if (existsSync(join(folder, list.get(key)!.file))) continue;
      while (drawer.isBusy()) await wait(1000);
      // A learner's own request reports the error
      await drawer.draw(key).catch(() => {});
    }
    isDrawing = false;
  }

  function enqueue(some: string[]): void {
    const added = some.filter((key) => !queued.has(key));
    for (const key of added) queued.add(key);
    queue.push(...added);
    void drawQueued();
  }

  const drawAfter = (key: string) => {
    const index = keys.indexOf(key);
    enqueue(keys.slice(index, index + filesAhead));
  };
  drawAfter(keys[0]!);
  enqueue(keys.filter((key) => key.startsWith('signs/') && list.get(key)!.isLong));
  return drawAfter;
}
