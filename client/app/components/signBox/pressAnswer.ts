const DOUBLE_PRESS_MS = 250;

let lastPress: { answer: unknown; ms: number } | undefined;

/** Impatient people press twice. The second press must not take back what the first one did. */
export function pressAnswer(answer: unknown, press: () => void): void {
  const ms = Date.now();
  const isDoublePress = lastPress?.answer === answer && ms - lastPress!.ms < DOUBLE_PRESS_MS;
  lastPress = { answer, ms };
  if (!isDoublePress) press();
}
