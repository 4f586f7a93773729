import type {
  ContentTables,
  InfoScreenRecord,
  LuMaterial,
  QuestionRecord,
  StaticTaskParams,
} from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { type TaskType, taskTypeIds } from '@/state/tasks/taskTypes';
import type { Complain, CourseBook } from './CourseBook';
import { checkGlossHole, checkSignSequence, checkSpelling } from './checkGlossTexts';
import { checkInfoScreen } from './checkInfoScreen';
import { checkTask, checkWrongSigns, checkWrongTexts } from './checkTask';

const tables = [
  'generatedTaskMaterial',
  'handcraftedTaskOverrides',
  'ottelQuestionTasks',
  'customQuestionTasks',
  'lessonInfoScreenRecords',
] as const satisfies (keyof ContentTables)[];

/** Everything from which the handcrafted tasks of normal lessons are made. */
export function checkMaterial(book: CourseBook, infoScreenIds: Set<string>): void {
  for (const table of tables) {
    for (const [lessonId, lesson] of Object.entries(book.tables[table])) {
      if (!Object.hasOwn(book.tables.normalLessons, lessonId)) {
        book.at(table, lessonId)('belongs to no normal lesson.');
        continue;
      }
      const luIds = new Set(book.getLuIdsOfLesson(lessonId));
      for (const [luId, material] of Object.entries(lesson)) {
        const complain = book.at(table, lessonId, luId);
        if (!luIds.has(luId)) complain('is not in the lesson, so its tasks are never shown there.');
        const lu = book.signs[luId];
        if (lu) checkLuMaterial(material, lu, book, complain, infoScreenIds);
      }
    }
  }
  for (const lessonId of Object.keys(book.tables.normalLessons)) {
    if (!book.material[lessonId]) {
      book.at('generatedTaskMaterial', lessonId)('is missing. Without it, learners cannot enter the lesson.');
    }
  }
}

function checkLuMaterial(
  material: LuMaterial,
  lu: LanguageUnit,
  book: CourseBook,
  complain: Complain,
  infoScreenIds: Set<string>,
): void {
  for (const [key, value] of Object.entries(material)) {
    const complainOfKey: Complain = (text) => complain(`(${key}) ${text}`);
    if (!value) continue;
    if (key === 'infoScreen' || key === 'infoScreens') {
      for (const screen of ensureArr(value as InfoScreenRecord | InfoScreenRecord[])) {
        checkInfoScreen(screen, infoScreenIds, book, complainOfKey);
      }
    } else if (Object.hasOwn(checkers, key)) {
      checkers[key as ShortForm](value as never, lu, book, complainOfKey);
    } else if (taskTypeIds.includes(key as TaskType)) {
      checkQuestions(key as TaskType, value, lu, book, complainOfKey);
    } else {
      complainOfKey('is a key that nobody reads.');
    }
  }
}

type ShortForm = Exclude<keyof LuMaterial, TaskType | 'infoScreen' | 'infoScreens'>;
type Checker<Key extends ShortForm> = (
  value: NonNullable<LuMaterial[Key]>,
  lu: LanguageUnit,
  book: CourseBook,
  complain: Complain,
) => void;

const checkers: { [Key in ShortForm]: Checker<Key> } = {
  pickFrom2Signs: checkOtherSigns,
  pickFrom4Signs: (value, lu, book, complain) => {
    if (value.length !== 3) complain(`needs three wrong signs, and has ${value.length}.`);
    checkOtherSigns(value, lu, book, complain);
  },
  pickFrom2Images: checkOtherSigns,
  seeImagePickFrom2Signs: checkOtherSigns,
  match: checkOtherSigns,
  // The sign itself makes "yes" the right answer.
  yesOrNo: (value, lu, book, complain) =>
    checkOtherSigns(
      ensureArr(value).filter((id) => id !== lu.id),
      lu,
      book,
      complain,
    ),
  textOption: checkTexts,
  textOptions: checkTexts,
  instructOption: checkTexts,
  instructOptions: checkTexts,
  glossHole: (value, lu, _book, complain) => {
    for (const text of ensureArr(value)) checkGlossHole(text, lu, complain);
  },
  signSequence: (value, lu, _book, complain) => checkSignSequence(value, lu, complain),
  spell: (value, lu, _book, complain) => {
    for (const text of ensureArr(value)) checkSpelling(text, lu, complain);
  },
  manyAlternatives: (value, lu, book, complain) => {
    if (typeof value === 'string') {
      if (value !== 'LETTERS' && value !== 'ALPHABET')
        complain(`is "${value}" instead of "LETTERS" or rows.`);
      return;
    }
    if (!value.flat().includes(lu.id)) complain('does not offer the sign itself.');
    for (const id of value.flat()) book.need(id, complain, 'offers');
  },
  replacementTask: (value, lu, book, complain) => {
    for (const [taskType, question] of Object.entries(value)) {
      checkQuestions(taskType as TaskType, question, lu, book, complain);
    }
  },
};

function checkOtherSigns(
  ids: string | string[],
  lu: LanguageUnit,
  book: CourseBook,
  complain: Complain,
): void {
  const others = ensureArr(ids)
    .map((id) => book.need(id, complain, 'offers'))
    .filter((other) => other !== undefined);
  if (others.includes(lu)) complain('offers the sign itself as the wrong one.');
  checkWrongSigns(
    others.filter((other) => other !== lu),
    lu,
    complain,
  );
}

function checkTexts(texts: string | string[], lu: LanguageUnit, _book: CourseBook, complain: Complain): void {
  checkWrongTexts(ensureArr(texts), lu, complain);
}

function checkQuestions(
  taskType: TaskType,
  questions: QuestionRecord | QuestionRecord[],
  lu: LanguageUnit,
  book: CourseBook,
  complain: Complain,
): void {
  for (const question of ensureArr(questions)) {
    const task: StaticTaskParams = { ...question, taskType: question.taskType ?? taskType };
    const name = question.customHeader ? `"${question.customHeader}" ` : '';
    checkTask(task, book, (text) => complain(name + text), lu);
  }
}
