import { type ChildProcess, fork } from 'node:child_process';
import type { Drawing } from './listDrawings';

/** What the course shows, by address and in its order, whether it has been drawn or not. */
export type Listed = Map<string, Pick<Drawing, 'file' | 'isLong'>>;
/** Asks for the drawing at an address, or else for the list. */
export type Question = { id: number; address?: string };
export type Answer = {
  id: number;
  list?: [string, Pick<Drawing, 'file' | 'isLong'>][];
  path?: string;
  error?: string;
};

type Waiting = { fulfil: (answer: Answer) => void; fail: (error: Error) => void };

const idleMs = 60_000;

/** Has signs drawn by a program of its own. It starts with the first question, and ends when none has come for a minute. */
export class Drawer {
  private program: ChildProcess | null = null;
  private list: Promise<Listed> | null = null;
  private readonly waiting = new Map<number, Waiting>();
  private lastId = 0;
  private idle?: ReturnType<typeof setTimeout>;

  constructor(private readonly folder: string) {}

  getList(): Promise<Listed> {
    this.list ??= this.ask().then(({ list }) => new Map(list));
    // Whoever asks next tries again
    this.list.catch(() => (this.list = null));
    return this.list;
  }

  /** Gives the path of the file, which is made if it isn't there. */
  async draw(address: string): Promise<string> {
    return (await this.ask(address)).path!;
  }

  isBusy(): boolean {
    return this.waiting.size > 0;
  }

  end(): void {
    this.program?.kill();
    this.forget('The program that draws was ended');
  }

  private ask(address?: string): Promise<Answer> {
    clearTimeout(this.idle);
    this.program ??= this.start();
    const id = ++this.lastId;
    return new Promise((fulfil, fail) => {
      this.waiting.set(id, { fulfil, fail });
      this.program!.send({ id, address } satisfies Question);
    });
  }

  private start(): ChildProcess {
    const program = fork('tools/run.mjs', ['signer/drawSigns.ts', this.folder]);
    const giveUp = () => {
      if (program === this.program) this.forget('The program that draws has ended');
    };
    return (
      program
        .on('message', (answer: Answer) => this.settle(answer))
        // Also where the machine has no memory left for it
        .on('error', giveUp)
        .on('exit', giveUp)
    );
  }

  private forget(reason: string): void {
    this.program = null;
    clearTimeout(this.idle);
    for (const { fail } of this.waiting.values()) fail(new Error(reason));
    this.waiting.clear();
  }

  private settle(answer: Answer): void {
    const waiting = this.waiting.get(answer.id);
    this.waiting.delete(answer.id);
    if (answer.error) waiting?.fail(new Error(answer.error));
    else waiting?.fulfil(answer);
    if (!this.isBusy()) this.idle = setTimeout(() => this.end(), idleMs).unref();
  }
}
