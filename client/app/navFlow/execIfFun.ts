/** Settings of pages, buttons and components may be given as functions, which are then asked at every read. */
export type OrFunction<Value> = Value | (() => Value);

export function execIfFun<Value>(value: OrFunction<Value>): Value {
  return typeof value === 'function' ? (value as () => Value)() : value;
}
