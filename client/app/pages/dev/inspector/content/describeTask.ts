import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Task } from '@/state/tasks/Task';
import type { TaskExtraParams } from '@/state/tasks/TaskBase';

interface Option {
  getText: () => string;
  getLU: () => LanguageUnit | undefined;
}

/** Methods that only some task classes have. */
interface PartsOfSomeTasks {
  getSecondaryLu?: () => LanguageUnit | null | undefined;
  getSignLu?: () => LanguageUnit | null | undefined;
  getGlossTextWithHole?: () => string | undefined;
  getCorrectOption?: () => Option | undefined;
  getOptions?: () => Option[];
  getOptionRows?: () => Option[][] | undefined;
}

type LabelledLu = [label: string, lu: LanguageUnit];

interface TaskDescription {
  header: string;
  lus: LabelledLu[];
  glossText?: string;
  /** One text per row of options. */
  optionRows: string[];
  options?: string;
  luGloss?: string;
}

/** Returns the texts that summarize a task. */
export function describeTask(task: Task): TaskDescription {
  const parts = task as PartsOfSomeTasks;
  const rows = parts.getOptionRows?.();
  const options = rows ? undefined : parts.getOptions?.();
  const asksForSequence = task.getTaskType() === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE';
  return {
    header: getHeader(task),
    lus: getLus(task),
    glossText: getGlossText(task),
    optionRows: rows?.map(toListText) ?? [],
    options: options && toListText(options),
    luGloss: asksForSequence ? `LU gloss: ${task.getMainLu().getGloss()}` : undefined,
  };
}

function getHeader(task: Task): string {
  const marks: TaskExtraParams = task.extraParams;
  if (marks.isInstructionTask) return '🧑‍🏫-task';
  const { isHardTask, isFallback, answerCount, placementCount, isStatic } = marks;
  const parts = [
    isHardTask === true ? 'Task (hard)' : 'Task',
    isFallback && ' [fallback]',
    answerCount !== undefined && `, answ.-cnt ${answerCount}`,
    placementCount !== undefined && `, ${placementCount} placement${placementCount === 1 ? '' : 's'}`,
    isStatic && ', ✋-crafted',
    ` ${task.getHash()}`,
  ];
  return parts.filter(Boolean).join('');
}

function getLus(task: Task): LabelledLu[] {
  const parts = task as PartsOfSomeTasks;
  const mainLu = task.getMainLu();
  const lus: [string, LanguageUnit | null | undefined][] = [['Main LU', mainLu]];
  if (task.getTaskType() === 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS') {
    const wrongLus = parts.getOptions?.().map((option) => option.getLU()) ?? [];
    const others = wrongLus.filter((lu) => lu && lu !== mainLu);
    lus.push(...others.map((lu, index): [string, typeof lu] => [`Wrong option ${index + 1}`, lu]));
  } else {
    const signLu = parts.getSignLu?.();
    lus.push(['Secondary LU', parts.getSecondaryLu?.()], ['Sign LU', signLu === mainLu ? null : signLu]);
  }
  return lus.filter((entry): entry is LabelledLu => Boolean(entry[1]));
}

/** Returns the gloss with the right answer in its hole. */
function getGlossText(task: Task): string | undefined {
  const parts = task as PartsOfSomeTasks;
  const text = parts.getGlossTextWithHole?.();
  if (!text) return undefined;
  const correctOption = parts.getCorrectOption?.();
  if (!correctOption) {
    console.log('!correctOption', task);
    throw new Error('5576cbe5ce');
  }
  return text.replace('[]', () => `[${correctOption.getText()}]`);
}

const toListText = (options: Option[]) =>
  JSON.stringify(options.map((option) => option.getText()))
    .replaceAll('"', '')
    .replaceAll(',', ', ');
