import type { Page } from 'playwright-core';
import { openApp } from '../e2e/app';
import { type BenchRow, CPU_SLOWDOWN, onPhone } from './row';

/** Number of questions before the matching game. */
const QUESTIONS = 2;
let times: Promise<{ check: number; next: number }> | undefined;

/** Opens the first lesson. Its questions are always the same, with texts and signs as options. */
async function openLesson(): Promise<Page> {
  const page = await openApp({ path: '/lesson/STATICS_Onboarding_lesson_2', cpuSlowdown: CPU_SLOWDOWN });
  await page.waitForFunction(() => globalThis.gState?.activePage === 'LessonPage');
  return page;
}

function getTimes() {
  times ??= takeQuestions();
  return times;
}

/** Answers questions. Returns the mean times from each press to the next render. */
async function takeQuestions(): Promise<{ check: number; next: number }> {
  const page = await openLesson();
  return page.evaluate(async (questions) => {
    const nextPaint = () =>
      new Promise<void>((painted) => requestAnimationFrame(() => setTimeout(painted, 0)));
    const press = (label: string) => gState.clickables[label]?.();
    const pressAndWait = async (label: string, isAnswered: () => boolean) => {
      const startedAt = performance.now();
      press(label);
      do await nextPaint();
      while (!isAnswered());
      return performance.now() - startedAt;
    };
    const total = { check: 0, next: 0 };
    const isJudged = () => Boolean(gState.clickables['Button Next question']);
    // Disabled buttons keep their label, without a handler
    const findOption = () =>
      Object.keys(gState.clickables).find(
        (label) => label.startsWith('Task option') && gState.clickables[label],
      );
    for (let question = 0; question < questions; question++) {
      // Skips the new signs between the questions
      for (; !findOption(); await nextPaint()) press('Button Continue');
      await pressAndWait(findOption()!, () => !document.querySelector('[role=button][aria-disabled=true]'));
      total.check += await pressAndWait('Button Check answer', isJudged);
      // Waits until the app no longer ignores the press as a double press
      await new Promise((resolve) => setTimeout(resolve, 1000));
      total.next += await pressAndWait('Button Next question', () => !isJudged());
    }
    return { check: total.check / questions, next: total.next / questions };
  }, QUESTIONS);
}

export const rows: BenchRow[] = [
  {
    name: `An answer is told to be right or wrong, ${onPhone}`,
    measure: async () => (await getTimes()).check,
    goal: { atMost: 80 },
    runs: 1,
  },
  {
    name: `The next question is on screen, ${onPhone}`,
    measure: async () => (await getTimes()).next,
    goal: { atMost: 80 },
    runs: 1,
  },
];
