/** Returns a seeded random number generator (0 to 1). */
export function createRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
  };
}

interface Event {
  owner: object;
  at: number;
  run: () => void;
}

/**
 * The clock and event queue of all simulated devices. Time advances only in `pass`, which waits for replies of the real
 * server. So a seed always leads to the same order of events.
 */
export class World {
  private nowMs = Date.UTC(2026, 0, 5, 12);
  private readonly events = new Map<number, Event>();
  private lastEventId = 0;
  private runningRequests = 0;
  private latestRequest: Promise<unknown> = Promise.resolve();

  /** Returns a later time at each call, so that no two are equal. */
  getTime = (): number => ++this.nowMs;

  schedule(owner: object, run: () => void, ms = 0): number {
    this.lastEventId++;
    this.events.set(this.lastEventId, { owner, run, at: this.nowMs + Math.ceil(Math.max(0, ms)) });
    return this.lastEventId;
  }

  cancel(id: number): void {
    this.events.delete(id);
  }

  cancelAll(owner: object): void {
    for (const [id, event] of this.events) if (event.owner === owner) this.events.delete(id);
  }

  /** Sends requests to the real server one at a time. */
  request<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    this.runningRequests++;
    const reply = this.latestRequest.then(send).finally(() => this.runningRequests--);
    this.latestRequest = reply.catch(() => {});
    return reply;
  }

  private async settle(): Promise<void> {
    do await new Promise((resolve) => setImmediate(resolve));
    while (this.runningRequests > 0);
  }

  async pass(ms: number): Promise<void> {
    const end = this.nowMs + Math.ceil(ms);
    for (;;) {
      await this.settle();
      const [next] = [...this.events].sort(([idA, a], [idB, b]) => a.at - b.at || idA - idB);
      if (!next || next[1].at > end) break;
      this.events.delete(next[0]);
      this.nowMs = Math.max(this.nowMs, next[1].at);
      next[1].run();
    }
    this.nowMs = Math.max(this.nowMs, end);
  }
}
