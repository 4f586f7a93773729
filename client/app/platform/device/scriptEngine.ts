/** Evaluates a JavaScript expression in the global scope. Callers must have checked its signature. */
export function compileExpression(text: string): unknown {
  // biome-ignore lint/security/noGlobalEval: this door exists to run signed hook code
  // biome-ignore lint/complexity/noCommaOperator: only the indirect call compiles in the global scope
  return (0, eval)(`(${text}\n)`);
}
