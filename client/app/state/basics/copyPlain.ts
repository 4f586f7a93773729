/** A copy of plain data, down to the last list in it. Class instances become plain records, times become texts. */
export function copyPlain<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}
