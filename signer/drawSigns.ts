// The process that draws, started by Drawer: node tools/run.mjs signer/drawSigns.ts FOLDER.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { extname, join } from 'node:path';
import type { Answer, Question } from './Drawer';
import { keepDrawing } from './keepDrawing';
import { listDrawings } from './listDrawings';

const folder = process.argv[2]!;
const drawings = listDrawings();

// Drawing takes all the time of a processor, and the server answers requests meanwhile
setPriority(constants.priority.PRIORITY_LOW);
removeOld();
process.on('disconnect', () => process.exit());
process.on('message', ({ id, key }: Question) => {
  const send = (answer: Omit<Answer, 'id'>) => process.send!({ id, ...answer } satisfies Answer);
  if (!key) return send({ list: [...drawings].map(([at, { file, isLong }]) => [at, { file, isLong }]) });
  return keepDrawing(folder, drawings.get(key)!).then(
    (path) => send({ path }),
    (error) => send({ error: String(error?.stack ?? error) }),
  );
});

/** Removes drawings that were replaced, because a sign or the code that draws it has changed. */
function removeOld(): void {
  const files = new Set([...drawings.values()].map(({ file }) => file));
  mkdirSync(folder, { recursive: true });
  // A file without an extension is still being written
  for (const name of readdirSync(folder))
    if (extname(name) && !files.has(name)) rmSync(join(folder, name), { force: true });
}
