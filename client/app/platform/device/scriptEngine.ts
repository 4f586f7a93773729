/**
 * Compiles the text of one expression and gives its value. The text sees global names only. Whoever calls this has
 * checked that the text is the developers' own.
 */
export function compileExpression(text: string): unknown {
  // biome-ignore lint/security/noGlobalEval: this door exists to run signed hook code
  // biome-ignore lint/complexity/noCommaOperator: only the indirect call compiles in the global scope
  return (0, eval)(`(${text}\n)`);
}
