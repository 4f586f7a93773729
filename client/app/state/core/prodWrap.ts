import { build } from '@/platform/device/build';

type ErrorHandler = (error: unknown) => unknown;

function isPending(value: unknown): value is Promise<unknown> {
  return typeof value === 'object' && value !== null && 'catch' in value && typeof value.catch === 'function';
}

/**
 * Runs a step and catches its errors. In production an error goes to `report` under the label, or to the handler, and
 * the app goes on; in development it is thrown. Error reports contain the latest label.
 */
export function prodWrap<Result>(
  step: () => Result,
  onError?: string | ErrorHandler | null,
  label?: string,
): Result | undefined {
  if (label) globalThis.lastProdWrap = label;
  else if (typeof onError === 'string' && onError) globalThis.lastProdWrap = onError;
  if (build.isDev) return step();

  const handle = (error: unknown): unknown => {
    if (typeof onError === 'function') return onError(error);
    if (onError) globalThis.report?.(onError, error);
    return undefined;
  };
  try {
    const result = step();
    return isPending(result) ? (result.catch(handle) as Result) : result;
  } catch (error) {
    return handle(error) as Result | undefined;
  }
}

globalThis.prodWrap = prodWrap;
