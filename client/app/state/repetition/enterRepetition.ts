import { trackActivityStarted } from '@/state/analytics/trackActivity';
import type { Collection } from '@/state/collections/Collection';
import type { StaticTaskParams } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { doEval } from '@/state/core/evalsObj';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { generateStaticTask } from '@/state/learnFlow/handcraftedTasks/generateStaticTask';
import { resetLessonAndRepetitionVars } from '@/state/learnFlow/resetLessonAndRepetitionVars';
import { getStreakCount } from '@/state/streaks/getStreakCount';
import { trans } from '@/texts/trans';
import { chooseRepetitionContent } from './chooseRepetitionContent';
import { getIfReadyForRepetition } from './getIfReadyForRepetition';
import { getLUsForRepetition } from './getLUsForRepetition';
import { luAssetLoader_repSession, preloadSigns } from './luAssetLoader_repSession';
import { RepSession } from './RepSession';

const LOADER_DELAY_MS = 500;

/** What to practise, and how: one of the four flags. */
export interface PracticeRequest {
  isTaskRepetition?: boolean;
  isFlashcardRepetition?: boolean;
  /** A game, which `singleTaskParams` describes. */
  isSingleTaskRepetition?: boolean;
  singleTaskParams?: StaticTaskParams;
  /** Only chooses the first flash card. */
  isForCaching?: boolean;
  /** In place of what the learner is about to forget. */
  collection?: Collection | null;
}

/** The signs that a session is likely to show, to be loaded ahead. What it really shows is chosen step by step. */
abstract class PlannedSigns {
  constructor(readonly mainFlow: LanguageUnit[]) {}
}
export class FlowStateQuiz extends PlannedSigns {}
export class FlowStateFlashCards extends PlannedSigns {}

/** Begins a practice session. Ends when its signs are on their way, so nobody waits for it. */
export async function enterRepetition(request: PracticeRequest): Promise<void> {
  if (doEval('enterRepetition: before', request)) return;
  const { isForCaching, collection } = request;
  if (!isForCaching && !collection && !getIfReadyForRepetition()) {
    setAlertDropup(trans('First you need to do more lessons'));
    return;
  }
  try {
    resetLessonAndRepetitionVars(Boolean(collection));
    setKind(request);
    prepare(request);
  } catch (error) {
    // Nothing half begun may be left for the learner to come back to
    resetLessonAndRepetitionVars(Boolean(collection));
    throw error;
  }
  if (!isForCaching) show();
  gState.streakCountOnEnter = getStreakCount();
  gState.streakWasJustExtended = false;
  await preloadSigns(
    gState.activeRepSession?.getSingleTask()?.getLusOfSignsToPreload() ?? collection?.getLuArr() ?? [],
  );
  doEval('enterRepetition: after');
}

function setKind({ isFlashcardRepetition, isTaskRepetition, ...request }: PracticeRequest): void {
  if (isFlashcardRepetition) gState.isDoingFlashcardRepetition = true;
  else if (isTaskRepetition) gState.isDoingTaskRepetition = true;
  else if (request.isSingleTaskRepetition) gState.isDoingSingleTaskRepetition = true;
  else if (request.isForCaching) gState.isDoingFlashcardRepetition = true;
  else throw new Error('9e9e7fcafe');
}

function prepare(request: PracticeRequest): void {
  if (!request.isForCaching) {
    if (request.isSingleTaskRepetition && !request.singleTaskParams) throw new Error('28de4ff8f7');
    gState.activeRepSession = new RepSession(request);
    gState.lastRepSession = gState.activeRepSession;
  }
  if (request.singleTaskParams) {
    const task = generateStaticTask(request.singleTaskParams, 'single-task-session');
    gState.activeRepSession!.setSingleTask(task);
    gState.activeTask = task;
    globalThis.calculateSizeParams?.();
    return;
  }
  chooseRepetitionContent();
  if (!request.isForCaching && !request.collection) {
    setTimeout(planSigns, LOADER_DELAY_MS, gState.activeRepSession!);
  }
}

/** Not while the learner waits for the first question. */
function planSigns(session: RepSession): void {
  if (gState.activeRepSession !== session) return;
  const FlowState = session.getIfTaskRepetition() ? FlowStateQuiz : FlowStateFlashCards;
  gState.activeRepFlowState = new FlowState(getLUsForRepetition(session.stepsToReach));
  luAssetLoader_repSession(session);
}

function show(): void {
  const isWithCards = gState.isDoingFlashcardRepetition;
  const page = isWithCards ? 'RepetitionWithCardsPage' : 'RepetitionWithTasksPage';
  // Two thumbs can choose two kinds of practice at once: the page still shows the first
  if (gState.activePage !== page) goPage!(page);
  else notify(isWithCards ? 'Changed flashcard-screen' : 'Changed task/instruction/info-screen');
  const repSession = gState.activeRepSession!;
  trackActivityStarted({ repSession, collection: repSession.getCollection() });
}
