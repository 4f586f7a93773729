const DOUBLE_PRESS_MS = 250;

interface Answer {
  click(): void;
}

let lastPick: { answer: Answer; ms: number } | undefined;

/** Clicks an answer. Ignores the second of two quick presses, which would undo the first. */
export function pressAnswer(answer: Answer, isPicked: boolean): void {
  const ms = Date.now();
  if (isPicked && lastPick?.answer === answer && ms - lastPick.ms < DOUBLE_PRESS_MS) return;
  if (!isPicked) lastPick = { answer, ms };
  answer.click();
}
