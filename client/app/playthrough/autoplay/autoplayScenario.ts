import type { Task } from '@/state/tasks/Task';

interface AutoplayScenario {
  /** Returns whether to answer the task rightly. Undefined: random. */
  decideAnswerCorrect?: (task: Task) => boolean | undefined;
}

export const autoplayScenario: AutoplayScenario = {};

/** Runs `step` while the scenario decides the answers. */
export async function runWithAutoplayScenario(
  scenario: AutoplayScenario,
  step: () => Promise<void>,
): Promise<void> {
  const before = { ...autoplayScenario };
  Object.assign(autoplayScenario, scenario);
  try {
    await step();
  } finally {
    clearAutoplayScenario();
    Object.assign(autoplayScenario, before);
  }
}

export function clearAutoplayScenario(): void {
  autoplayScenario.decideAnswerCorrect = undefined;
}
