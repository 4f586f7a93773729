/** How far the brows are raised, and by how many degrees their inner ends stand above the outer ones. */
export type Brows = [height: number, tilt: number];

const questionWords = /\b(WHAT|WHO|WHERE|WHEN|WHY|WHICH|HOW)\b/;

/** The brows ask: up where the answer is yes or no, down and together with a question word. */
export function getBrows(gloss: string): Brows {
  if (!gloss.includes('?')) return [0, 0];
  return questionWords.test(gloss) ? [-4, -17] : [8, 4];
}
