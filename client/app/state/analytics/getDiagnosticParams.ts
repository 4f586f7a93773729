import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { deviceTypeStr } from '@/state/core/logToLogPage';
import { settings } from '@/state/core/settings';
import type { Task } from '@/state/tasks/Task';

type Params = Record<string, unknown>;

/** The latest step on screen. */
interface ThingShown {
  typeOfThingShown?: string;
  lus?: LanguageUnit[];
  videoIds?: (string | undefined)[];
  ownParams?: Params;
}

const placesByPage = new Map([
  ['LessonPage', 'Lesson'],
  ['RepetitionWithCardsPage', 'FlashCard-repetition'],
  ['RepetitionWithTasksPage', 'Quiz-repetition'],
]);

/** Returns a description of the screen for problem reports, without missing values. */
export function getDiagnosticParams(): Params {
  const { activeLesson, activePage } = gState;
  const collection = activeLesson ? undefined : gState.activeRepSession?.getCollection();
  const { typeOfThingShown, lus = [], videoIds = [], ownParams } = describeThingShown();
  const isOneSign = lus.length === 1;
  return withoutMissing({
    ...ownParams,
    fromWhere: placesByPage.get(activePage) ?? 'Other',
    typeOfThingShown,
    lessonId: activeLesson?.getId(),
    lessonTitle: activeLesson?.getTitle(),
    lessonType: activeLesson?.getLessonType(),
    collectionId: collection?.getId(),
    collectionTitle: collection?.getTitle(),
    userEmail: gState.userEmail,
    luFlowCount: getLuFlowCount(),
    luId: isOneSign ? lus[0]!.getId() : undefined,
    luTranslation: isOneSign ? lus[0]!.getTranslation() : undefined,
    luIdArr: lus.length > 1 ? lus.map((lu) => lu.getId()) : undefined,
    videoId: videoIds.length === 1 ? videoIds[0] : undefined,
    platform: deviceTypeStr,
    codeDate: settings.codeDate,
    activePage,
    pageHistory: gState.pageHistory,
  });
}

function describeThingShown(): ThingShown {
  const thing = gState.lastThingShown;
  if (!thing || typeof thing === 'string') return {};
  switch (thing.objectType) {
    case 'ChatStep': {
      const lu = thing.getLU();
      return { typeOfThingShown: 'ChatStep', lus: lu && [lu], videoIds: [thing.getVideoId()] };
    }
    case 'ConversationStep':
      return {
        typeOfThingShown: 'ConversationStep',
        lus: thing.getLUs(),
        videoIds: thing.getVideoIds(),
        ownParams: { conversationStepIndex: thing.getIndexInFlow() },
      };
    case 'LessonInfoScreen':
      return {
        typeOfThingShown: 'LessonInfoScreen',
        lus: thing.getSignsToShow(),
        ownParams: { lessonInfoScreenId: thing.getId() },
      };
    case 'LanguageUnit':
      return { typeOfThingShown: getTypeOfSignShown(), lus: [thing] };
    case 'Task':
      return {
        typeOfThingShown: 'Task',
        lus: thing.getLusOfSignsToPreload(),
        ownParams: {
          taskWasSubmitted: Boolean(thing.answerHasBeenSubmitted()),
          answerNotCorrect: getIfAnswerIsWrong(thing),
          taskType: thing.getTaskType(),
          taskId: thing.getId(),
        },
      };
    default:
      return {};
  }
}

function getTypeOfSignShown(): string | undefined {
  if (gState.activeLesson) return 'Instruction';
  return gState.activeRepSession?.getIfFlashcardRepetition() ? 'FlashCard' : undefined;
}

/** Returns undefined before the answer. */
function getIfAnswerIsWrong(task: Task): boolean | undefined {
  if (!task.answerHasBeenSubmitted()) return undefined;
  try {
    return !task.answerIsCorrect();
  } catch {
    return undefined;
  }
}

/** Returns the number of signs in the steps that were shown together. */
function getLuFlowCount(): number | undefined {
  return gState.lastFlowShown?.reduce(
    (count, step) =>
      count + (step.objectType === 'ConversationStep' ? step.getLUs().length : Number(Boolean(step.getLU()))),
    0,
  );
}

function withoutMissing(params: Params): Params {
  return Object.fromEntries(
    Object.entries(params).filter(([, value]) => value !== undefined && value !== null),
  );
}
