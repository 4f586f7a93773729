/** Rejects when `step` takes longer than `ms`. The step itself continues. */
export function withTimeLimit<Result>(step: Promise<Result>, ms: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(`timeout of ${ms}ms exceeded`)), ms);
  });
  return Promise.race([step, timeout]).finally(() => clearTimeout(timer));
}
