type Wish<Result> = {
  name: string;
  fulfil: (result: Result | undefined) => void;
  fail: (error: unknown) => void;
};
type Ask<Result> = (name: string, visitor: string, signal: AbortSignal) => Promise<Result | undefined>;

/** So whoever asks for what takes long keeps others waiting less. More would need more memory. */
const AT_ONCE = 2;

/**
 * Does one thing at a time for each visitor. They take turns, so that nobody who wants much keeps others waiting, and what
 * nobody waits for any more is dropped, and gives nothing.
 */
export function takeTurns<Result>(work: (name: string) => Promise<Result>): Ask<Result> {
  /** The first visitor is the next one. */
  const waiting = new Map<string, Wish<Result>[]>();
  const served = new Set<string>();

  function getNext(): [visitor: string, wish: Wish<Result>] | undefined {
    for (const [visitor, wishes] of waiting) {
      if (served.has(visitor)) continue;
      waiting.delete(visitor);
      const [wish, ...others] = wishes;
      if (others.length) waiting.set(visitor, others);
      if (wish) return [visitor, wish];
    }
    return undefined;
  }

  async function goOn(): Promise<void> {
    const next = served.size < AT_ONCE && getNext();
    if (!next) return;
    const [visitor, { name, fulfil, fail }] = next;
    served.add(visitor);
    await work(name).then(fulfil, fail);
    served.delete(visitor);
    void goOn();
  }

  return async (name, visitor, signal) => {
    if (signal.aborted) return undefined;
    return new Promise<Result | undefined>((fulfil, fail) => {
      const wish = { name, fulfil, fail };
      waiting.set(visitor, [...(waiting.get(visitor) ?? []), wish]);
      signal.addEventListener('abort', () => {
        const left = waiting.get(visitor)?.filter((other) => other !== wish);
        if (left) waiting.set(visitor, left);
        fulfil(undefined);
      });
      void goOn();
    });
  };
}
