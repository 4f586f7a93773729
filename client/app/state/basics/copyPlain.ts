/** Returns a deep copy of plain data. Class instances become plain records, dates become texts. */
export function copyPlain<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}
