import type { Page } from 'playwright-core';

export interface Learner {
  /** Gets every task wrong when it first comes, and right when it comes again. */
  makesMistakes?: boolean;
  /** Presses everything twice. */
  isImpatient?: boolean;
  /** Looks at each screen for so long. */
  readingMs?: number;
  /** Sees every step before the learner acts. */
  onStep?: (step: number) => Promise<void>;
}

const LONGEST_LESSON_MS = 300_000;
const mainButton = /^(Check answer|Next question|Continue)$/;

/** Takes the open lesson, quiz or matching game to its end, by what stands on the screen. */
export async function takeLesson(page: Page, learner: Learner = {}): Promise<void> {
  const find = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true, disabled: false }).first();
  const deadline = Date.now() + LONGEST_LESSON_MS;
  for (let step = 0; await isInLesson(page); step++) {
    if (Date.now() > deadline) throw new Error('The lesson does not end');
    await learner.onStep?.(step);
    if (learner.readingMs) await page.waitForTimeout(learner.readingMs);
    const answer = await page.evaluate(findAnswer, Boolean(learner.makesMistakes));
    for (const name of answer) await find(name).tap({ timeout: 20_000 });

    // A sign may have to be watched first, or a game to be played on
    const button = find(mainButton);
    if (!(await button.isVisible())) await page.waitForTimeout(100);
    else await button.tap({ timeout: 20_000 });
    // What the second press was meant for may be gone by then
    if (learner.isImpatient) await button.tap({ timeout: 50 }).catch(() => {});
  }
}

function isInLesson(page: Page): Promise<boolean> {
  return page.evaluate(() => ['LessonPage', 'RepetitionWithTasksPage'].includes(gState.activePage));
}

/** Runs in the page: the names of what has to be pressed to answer the open task or question, in their order. */
function findAnswer(makesMistakes: boolean): string[] {
  // biome-ignore lint/suspicious/noExplicitAny: each type of task has fields of its own
  const task = gState.activeTask as any;
  const options = gState.activeChatStep?.getOptions();
  if (options && !gState.activeLessonHistory?.getChatStepCompletion(gState.activeChatStep!)) {
    return [options[0]!.getText()!];
  }
  if (!task || task.answerHasBeenSubmitted()) return [];
  const isWrong = makesMistakes && !task.wasTriedByLearner;
  task.wasTriedByLearner = true;

  switch (task.taskType) {
    case 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS':
      return findPairs();
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      return [task.getIfAnswerIsNo() === isWrong ? 'Yes' : 'No'];
    case 'SPELL_FROM_VIDEO':
      return isWrong ? findWrongLetters() : [...task.correctAnswer];
    case 'FILL_IN_GLOSS_HOLE':
      return [
        task
          .getOptions()
          .find((option: unknown) => (option === task.getCorrectOption()) !== isWrong)
          .getText(),
      ];
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return isWrong ? [task.options[0].getText()] : findSigns();
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return isWrong
        ? [task.options[0].getText()]
        : layWords(task.getMainLu().getTranslation(), task.options)!;
    default:
      return [nameOption(findOption())];
  }

  /** Another key first, and then whatever is left, as each key can be pressed once. */
  function findWrongLetters(): string[] {
    const keys: string[] = task.keysObjects.map((key: { getStr(): string }) => key.getStr());
    const letters = [...new Set(keys)].filter((letter) => letter !== task.correctAnswer[0]);
    return letters.slice(0, task.correctAnswer.length);
  }

  /** The board shows some pairs at a time; the others come when these are matched. */
  function findPairs(): string[] {
    const texts = task.getTextOptions();
    const sign = task.getVideoOptions().find((option: { isFinished(): boolean }) => !option.isFinished());
    if (!sign) return [];
    const text = texts.find((option: { getLU(): unknown }) => option.getLU() === sign.getLU());
    const name = `Sign ${sign.slotIndex + 1}`;
    return [sign.isSelected() ? '' : name, text.getDisplayText()].filter(Boolean);
  }

  function findOption() {
    return task.options.find((option: { isSelected: boolean }) => {
      option.isSelected = true;
      const isRight = task.answerIsCorrect();
      option.isSelected = false;
      return isRight !== isWrong;
    });
  }

  /** A sign may stand at the end of its sentence, where it has a question mark. */
  function findSigns(): string[] {
    const simplify = (text: string) => text.replace(/[?!.,]/g, '').toUpperCase();
    const texts: string[] = task.options.map((option: { getText(): string }) => option.getText());
    const signs: string[] = task.getMainLu().getGlossButtonTexts();
    return signs.map((sign) => texts.find((text) => simplify(text) === simplify(sign)) ?? sign);
  }

  function nameOption(option: { getText(): string }): string {
    const isSign = /PICK_FROM_\d_SIGN_OPTIONS/.test(task.taskType);
    return isSign ? `Sign ${task.options.indexOf(option) + 1}` : option.getText();
  }

  function layWords(sentence: string, left: { getText(): string }[]): string[] | null {
    const rest = sentence.trim();
    if (!rest) return [];
    for (const option of left) {
      const text = option.getText();
      if (!rest.toLowerCase().startsWith(text.toLowerCase())) continue;
      const others = layWords(
        rest.slice(text.length),
        left.filter((other) => other !== option),
      );
      if (others) return [text, ...others];
    }
    return null;
  }
}
