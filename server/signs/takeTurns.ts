type Wish = { name: string; fulfil: (isDone: boolean) => void; fail: (error: unknown) => void };
type Ask = (name: string, visitor: string, signal: AbortSignal) => Promise<boolean>;

/**
 * Does one thing at a time. Visitors take turns, so that nobody who wants much keeps others waiting, and what nobody waits
 * for any more is dropped. Tells whether it was done.
 */
export function takeTurns(work: (name: string) => Promise<unknown>): Ask {
  /** The first visitor is the next one. */
  const waiting = new Map<string, Wish[]>();
  let isAtWork = false;

  function getNext(): Wish | undefined {
    for (const [visitor, wishes] of waiting) {
      waiting.delete(visitor);
      const wish = wishes.shift();
      if (wishes.length) waiting.set(visitor, wishes);
      if (wish) return wish;
    }
    return undefined;
  }

  async function goOn(): Promise<void> {
    if (isAtWork) return;
    isAtWork = true;
    for (let wish = getNext(); wish; wish = getNext()) {
      const { name, fulfil, fail } = wish;
      await work(name).then(() => fulfil(true), fail);
    }
    isAtWork = false;
  }

  return (name, visitor, signal) =>
    new Promise((fulfil, fail) => {
      const wish = { name, fulfil, fail };
      const wishes = waiting.get(visitor) ?? [];
      waiting.set(visitor, [...wishes, wish]);
      signal.addEventListener('abort', () => {
        const left = waiting.get(visitor)?.filter((other) => other !== wish);
        if (left) waiting.set(visitor, left);
        fulfil(false);
      });
      void goOn();
    });
}
