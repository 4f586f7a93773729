/** A value, or a function that is called at every read. */
export type OrFunction<Value> = Value | (() => Value);

export function execIfFun<Value>(value: OrFunction<Value>): Value {
  return typeof value === 'function' ? (value as () => Value)() : value;
}
