import type { Task } from '@/state/tasks/Task';

interface AutoplayScenario {
  /** Whether to answer the task rightly. Undefined leaves it to chance. */
  decideAnswerCorrect?: (task: Task) => boolean | undefined;
}

export const autoplayScenario: AutoplayScenario = {};

/** Others decide about the answers while the step runs. */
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
