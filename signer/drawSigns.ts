// The program that draws: node tools/run.mjs signer/drawSigns.ts FOLDER, started by Drawer.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { extname, join } from 'node:path';
import type { Answer, Question } from './Drawer';
import { keepDrawing } from './keepDrawing';
import { listDrawings } from './listDrawings';

const folder = process.argv[2]!;
const drawings = listDrawings();

// Whoever is so busy has to answer others first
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

/** Every corrected sign and every better pen leaves old files behind. */
function removeOld(): void {
  const files = new Set([...drawings.values()].map(({ file }) => file));
  mkdirSync(folder, { recursive: true });
  // What has no ending may be on its way to its name
  for (const name of readdirSync(folder))
    if (extname(name) && !files.has(name)) rmSync(join(folder, name), { force: true });
}
