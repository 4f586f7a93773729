/** Returns a function that caches `make(source)` until `getSource` returns another object. */
export function memoize<Source, Value>(
  getSource: () => Source,
  make: (source: Source) => Value,
): () => Value {
  let cached: { source: Source; value: Value } | undefined;
  return () => {
    const source = getSource();
    if (!cached || cached.source !== source) cached = { source, value: make(source) };
    return cached.value;
  };
}
