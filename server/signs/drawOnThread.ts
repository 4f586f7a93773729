// The thread that draws: node tools/run.mjs server/signs/drawOnThread.ts FOLDER, started by DrawingThread.
import { parentPort } from 'node:worker_threads';
import type { Answer, Found, Question } from './DrawingThread';
import { drawAhead } from './drawAhead';
import { findDrawing } from './findDrawing';
import { hashDrawingCode } from './hashDrawingCode';
import { createKeeper } from './keepDrawings';

const keeper = createKeeper(process.argv[2]!, hashDrawingCode());

async function answer({ task, address }: Question): Promise<Found> {
  const drawing = findDrawing(address);
  if (!drawing) return null;
  if (task === 'draw') await keeper.keep(drawing);
  return keeper.find(drawing);
}

const ahead = drawAhead(keeper);

parentPort!.on('message', async (question: Question) => {
  const { id } = question;
  if (question.task === 'draw') ahead.waitABit();
  ahead.goOnAfter(question.address);
  const reply = await answer(question).then(
    (found): Answer => ({ id, found }),
    (error): Answer => ({ id, error: String(error?.stack ?? error) }),
  );
  parentPort!.postMessage(reply);
});
