import { useEffect, useReducer } from 'react';

/** For what changes without telling anybody. */
export function useRedrawEvery(ms: number): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(redraw, ms);
    return () => clearInterval(timer);
  }, [ms]);
}
