// npm run draw:signs: draws all signs of the course into the server's data folder, so that no learner waits for one.
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { Drawer } from './Drawer';

const folder = resolve(process.env.DATA_FOLDER || 'data', 'drawn-signs');
const drawers = Array.from({ length: availableParallelism() }, () => new Drawer(folder));
const keys = [...(await drawers[0]!.getList()).keys()];
const queue = keys.entries();

async function drawNext(drawer: Drawer): Promise<void> {
  for (const [index, key] of queue) {
    await drawer.draw(key);
    if (index % 100 === 0) console.log(`${index} of ${keys.length}`);
  }
  drawer.end();
}

await Promise.all(drawers.map(drawNext));
console.log(`All ${keys.length} files are there`);
