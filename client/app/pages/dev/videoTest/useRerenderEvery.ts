import { useEffect, useReducer } from 'react';

/** Re-renders at an interval, for values that send no notification. */
export function useRerenderEvery(ms: number): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(redraw, ms);
    return () => clearInterval(timer);
  }, [ms]);
}
