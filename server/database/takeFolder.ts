import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const LONGEST_TURN_MS = 10_000;

/**
 * Each data folder belongs to one server. Gives the function that leaves it again. A server that was killed leaves its
 * mark and the lock of its database behind: the next one takes both over.
 */
export function takeFolder(folder: string): () => void {
  mkdirSync(folder, { recursive: true });
  const mark = join(folder, 'server.pid');
  const endTurn = beginTurn(join(folder, 'server.pid.turn'));
  try {
    const owner = existsSync(mark) ? readFileSync(mark, 'utf8') : '';
    const ownerId = Number.parseInt(owner, 10);
    if (ownerId && ownerId !== process.pid && describeProcess(ownerId) === owner) {
      throw new Error(
        `another one (process ${ownerId}) is using the data folder. End it first, or set DATA_FOLDER to another folder.`,
      );
    }
    writeFileSync(mark, describeProcess(process.pid) ?? '');
    rmSync(join(folder, 'app.db.lock'), { recursive: true, force: true });
  } finally {
    endTurn();
  }
  return () => rmSync(mark, { force: true });
}

/** Of two that start at the same moment, only one looks who owns the folder. */
function beginTurn(turn: string): () => void {
  const began = statSync(turn, { throwIfNoEntry: false })?.mtimeMs;
  // It takes a moment. One that was killed in it must not keep the others out
  if (began && Date.now() - began > LONGEST_TURN_MS) rmSync(turn, { recursive: true });
  try {
    mkdirSync(turn);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    throw new Error('another one is just starting with the same data folder.');
  }
  return () => rmSync(turn, { recursive: true, force: true });
}

/** The id and, where the system tells it, the start: after a restart the id can belong to somebody else. */
export function describeProcess(id: number): string | null {
  try {
    process.kill(id, 0);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EPERM') return null;
  }
  const { state, start } = readProcess(id);
  // A dead process keeps its id until its parent has asked how it ended
  return state.startsWith('Z') ? null : `${id} ${start}`;
}

function readProcess(id: number): { state: string; start: string } {
  const file = `/proc/${id}/stat`;
  if (existsSync(file)) {
    const facts = readFileSync(file, 'utf8').split(') ').at(-1)!.split(' ');
    return { state: facts[0]!, start: facts[19]! };
  }
  // Windows has no such program
  const { stdout } = spawnSync('ps', ['-o', 'state=,lstart=', '-p', String(id)], { encoding: 'utf8' });
  const [state = '', ...start] = (stdout ?? '').trim().split(/\s+/);
  return { state, start: start.join(' ') };
}
