import type {
  ContentTables,
  ConversationLessonRecord,
  InfoScreenStepRecord,
  InstructionStepRecord,
  LessonId,
  NormalLessonRecord,
  NormalLessonTag,
  StaticLessonRecord,
  TaskStepRecord,
} from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';
import { taskTypesOfConversations } from '@/state/learnFlow/dialogues/chooseTaskForConversationStep';
import type { Complain, CourseBook } from './CourseBook';
import { checkChat } from './checkChat';
import { checkGlossHole, checkSignSequence } from './checkGlossTexts';
import { checkInfoScreen } from './checkInfoScreen';
import { checkTask, checkWrongTexts } from './checkTask';
import { checkVideoId } from './checkUnits';
import { getRepeated, quoteAll } from './sameMeaning';

const prefixes = {
  normalLessons: 'NORMAL_',
  conversationLessons: 'CONVO_',
  staticLessons: 'STATICS_',
  chatLessons: 'CHAT_',
} satisfies Partial<Record<keyof ContentTables, string>>;

const normalLessonTags = {
  normal: true,
  repetition: true,
  alphabet: true,
  practice: true,
  unit: true,
} satisfies Record<NormalLessonTag, true>;

const ROWS_PER_LESSON = { min: 4, max: 7 };
const TURNS_PER_CONVERSATION = { min: 6, max: 16 };
const MIN_STATIC_STEPS = 4;
const MAX_INFO_SCREENS = 2;

export function checkLessons(book: CourseBook, infoScreenIds: Set<string>): void {
  const { tables } = book;
  for (const [table, prefix] of Object.entries(prefixes) as [keyof typeof prefixes, string][]) {
    for (const [id, lesson] of Object.entries(tables[table])) {
      const complain = book.at(table, id);
      if (!/^[A-Z]+_[A-Za-z0-9_]+$/.test(id) || !id.startsWith(prefix)) {
        complain(`needs an id of letters, digits and "_" that starts with "${prefix}".`);
      }
      if (table !== 'normalLessons' && !lesson.title) complain('has no title.');
    }
  }
  for (const [id, lesson] of Object.entries(tables.normalLessons)) checkNormalLesson(id, lesson, book);
  for (const [id, lesson] of Object.entries(tables.conversationLessons)) checkConversation(id, lesson, book);
  for (const [id, lesson] of Object.entries(tables.staticLessons)) {
    checkStaticLesson(id, lesson, book, infoScreenIds);
  }
  for (const [id, lesson] of Object.entries(tables.chatLessons)) checkChat(id, lesson, book);
}

function checkNormalLesson(id: LessonId, lesson: NormalLessonRecord, book: CourseBook): void {
  const complain = book.at('normalLessons', id);
  if (!lesson.type || !Object.hasOwn(normalLessonTags, lesson.type))
    complain(`has the unknown type "${lesson.type}".`);
  const rows = lesson.luIds.map((row) => ensureArr(row));
  if (rows.length < ROWS_PER_LESSON.min || rows.length > ROWS_PER_LESSON.max) {
    complain(`teaches ${rows.length} signs. It should be ${ROWS_PER_LESSON.min} to ${ROWS_PER_LESSON.max}.`);
  }
  for (const row of rows) {
    if (row.length === 0) complain('has an empty row.');
    for (const luId of row) book.need(luId, complain, 'uses');
    const repeated = getRepeated(row);
    if (repeated.length > 0) complain(`has ${quoteAll(repeated)} twice in a row.`);
  }
  const learnLuIds = rows.map((row) => row[0]!);
  const taughtTwice = getRepeated(learnLuIds);
  if (taughtTwice.length > 0) complain(`teaches ${quoteAll(taughtTwice)} twice.`);
  const notTaught = (lesson.dontInstruct ?? []).filter((luId) => !learnLuIds.includes(luId));
  if (notTaught.length > 0) complain(`has ${quoteAll(notTaught)} in dontInstruct, which it does not teach.`);
}

function checkConversation(id: LessonId, lesson: ConversationLessonRecord, book: CourseBook): void {
  const complain = book.at('conversationLessons', id);
  const { convoFlow, fullConvoId } = lesson;
  if (fullConvoId) checkVideoId(fullConvoId, complain);
  else complain('has no video of the whole conversation (fullConvoId).');
  if (convoFlow.length < TURNS_PER_CONVERSATION.min || convoFlow.length > TURNS_PER_CONVERSATION.max) {
    const { min, max } = TURNS_PER_CONVERSATION;
    complain(`has ${convoFlow.length} turns. It should be ${min} to ${max}.`);
  }
  for (const [index, step] of convoFlow.entries()) {
    const complainOfStep = book.at('conversationLessons', id, `turn ${index + 1}`);
    if (step.who !== 'USER' && step.who !== 'OTHER_PERSON') complainOfStep(`is said by "${step.who}".`);
    if (step.who === convoFlow[index - 1]?.who) complainOfStep('has the same speaker as the turn before.');
    const said = step.videoId ?? step.luId ?? step.lu;
    const lu = said ? book.need(said, complainOfStep, 'says') : undefined;
    for (const option of step.luIdsOfOptions ?? step.luOptions ?? [])
      book.need(option, complainOfStep, 'offers');
    if (!said && !(step.luIdsOfOptions ?? step.luOptions)) complainOfStep('says nothing.');

    const exercises = [step.task, step.textOptions ?? step.textOption, step.glossHole, step.signSequence];
    if (exercises.filter(Boolean).length > 1)
      complainOfStep('has more than one exercise. Only one is shown.');
    if (step.task) checkTask(step.task, book, complainOfStep, lu);
    if (step.task && !taskTypesOfConversations.includes(step.task.taskType))
      complainOfStep(`has an exercise of the type ${step.task.taskType}, which no dialogue shows.`);
    if (!lu) continue;
    checkWrongTexts(ensureArr(step.textOptions ?? step.textOption), lu, complainOfStep);
    if (step.glossHole) checkGlossHole(step.glossHole, lu, complainOfStep);
    if (step.signSequence) checkSignSequence(step.signSequence, lu, complainOfStep);
  }
}

function checkStaticLesson(
  id: LessonId,
  { staticFlow }: StaticLessonRecord,
  book: CourseBook,
  infoScreenIds: Set<string>,
): void {
  const complain = book.at('staticLessons', id);
  if (staticFlow.length < MIN_STATIC_STEPS)
    complain(`has ${staticFlow.length} steps. It needs at least ${MIN_STATIC_STEPS}.`);
  const infoScreens = staticFlow.filter((step) => step.typeOfThing === 'LESSON_INFO_SCREEN');
  if (infoScreens[0] && infoScreens[0] === staticFlow[0]) complain('starts with an info screen.');
  // The one with the lesson's name tells its whole story, and explains nothing
  if (infoScreens.filter((screen) => !('id' in screen) || screen.id !== id).length > MAX_INFO_SCREENS)
    complain(`has more than ${MAX_INFO_SCREENS} info screens.`);
  for (const [index, step] of staticFlow.entries()) {
    const complainOfStep: Complain = book.at('staticLessons', id, `step ${index + 1}`);
    if ((step as TaskStepRecord).taskType || step.typeOfThing === 'TASK') {
      checkTask(step as TaskStepRecord, book, complainOfStep);
    } else if (step.typeOfThing === 'INSTRUCTION') {
      book.need((step as InstructionStepRecord).lu, complainOfStep, 'shows');
    } else if (step.typeOfThing === 'LESSON_INFO_SCREEN') {
      checkInfoScreen(step as InfoScreenStepRecord, infoScreenIds, book, complainOfStep);
    } else {
      complainOfStep(`is of the unknown kind "${step.typeOfThing}".`);
    }
  }
}
