import { Collection } from '@/state/collections/Collection';
import { getCourse } from '@/state/content/getCourse';
import { type GState, gState, type ResetOnLogout, resetOnLogout } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { resetLessonAndRepetitionVars } from '@/state/learnFlow/resetLessonAndRepetitionVars';
import { addUserObjectsToState } from '@/state/progress/addUserObjectsToState';
import {
  cancelScheduledSave,
  saveUserObjectsToAsyncStorage,
} from '@/state/progress/device/saveUserObjectsToAsyncStorageInABit';
import { giveClassToUserObjects } from '@/state/progress/records/giveClassToUserObjects';
import { fetchOrInitiateLessonHistoryObject } from '@/state/progress/records/LessonHistory';
import { Stats } from '@/state/progress/records/Stats';
import { cancelScheduledSaves, runScheduledSavesNow } from '@/state/progress/scheduledSaves';
import { writeToMemoryOnly } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { forgetActivityOfThisRun } from '@/state/streaks/activeDays';

/** What the screen and the logs hold. It goes on through the run and beyond. */
const notOfLearner = new Set<string>([
  'clickables',
  'clickableMeta',
  'signStates',
  'sizeParams',
  'activeInputFields',
  'activeQuestionaireStep',
  'dropupContent',
  'overlayHostId',
  'popupBoxObj',
  'popupLU',
  'popupLearnContent',
  'secondaryPopupLU',
  'modalOptionObj',
  'debugLog',
  'reportLog',
  'localLog',
  'stackLog',
  'loggingLog',
  'pageVisitLogHistory',
  'learnEventsParamsArr',
] satisfies (keyof ResetOnLogout)[]);

const fieldsOfLearner = [
  ...Object.keys(resetOnLogout).filter((field) => !notOfLearner.has(field)),
  'onboardingStatus',
] as (keyof GState)[];

let runCount = 0;
let bringBack: (() => void) | undefined;

/**
 * To be called before an automated player does anything. Until the function that it gives is called, nothing reaches the
 * learner's progress: the player goes on from a copy of it, nothing is sent, and nothing is written to the device. Then
 * everything is as it was. Runs within a run share its copy.
 */
export function putLearnerAside(): () => void {
  if (runCount === 0) bringBack = exchangeLearner();
  runCount++;
  let isOver = false;
  return () => {
    if (isOver) return;
    isOver = true;
    if (--runCount === 0) bringBack?.();
  };
}

function exchangeLearner(): () => void {
  finishSaving();
  const learner = Object.fromEntries(fieldsOfLearner.map((field) => [field, gState[field]]));
  const lists = secondaryStorage.obj;
  const settingsBefore = { ...settings };
  const writeToDeviceAgain = writeToMemoryOnly();

  const bringLearnerBack = () => {
    cancelScheduledSaves();
    cancelScheduledSave();
    for (const key of Object.keys(settings)) if (!(key in settingsBefore)) delete settings[key as never];
    Object.assign(settings, settingsBefore);
    // The reply that was awaited when the run began has gone to the player
    Object.assign(gState, learner, { collectionsAreFetching: false });
    secondaryStorage.obj = lists;
    globalThis.stateVarsAsyncStorage = undefined;
    // Whatever fails below, what is learned from now on is saved
    writeToDeviceAgain();
    forgetActivityOfThisRun();
    resetLessonAndRepetitionVars();
    forgetLessonsUnderWay();
  };
  try {
    goOnWithCopy();
  } catch (error) {
    bringLearnerBack();
    throw error;
  }
  return bringLearnerBack;
}

function goOnWithCopy(): void {
  gState.isInFastTestMode = true;
  settings.isInFastTestMode = true;
  secondaryStorage.obj = structuredClone(secondaryStorage.obj);
  for (const field of fieldsOfLearner) Object.assign(gState, { [field]: copyContainer(gState[field]) });
  for (const [id, collection] of gState.myCollections)
    gState.myCollections.set(id, new Collection(collection));
  copyProgress();
}

/** What the learner did until now must not wait for the end of the run. */
function finishSaving(): void {
  secondaryStorage.save();
  runScheduledSavesNow();
  if (gState.statsObject) saveUserObjectsToAsyncStorage();
  cancelScheduledSave();
}

function copyContainer(value: unknown): unknown {
  if (value instanceof Map) return new Map(value);
  if (value instanceof Set) return new Set(value);
  if (Array.isArray(value)) return [...value];
  const isPlain = value && Object.getPrototypeOf(value) === Object.prototype;
  return isPlain ? { ...value } : value;
}

function copyProgress(): void {
  const { statsObject, languageUnitHistoryObjects, lessonHistoriesByLessonId } = gState;
  const { activeLesson, activeLessonHistory } = gState;
  const text = JSON.stringify({
    statsObject,
    languageUnitHistoryObjects,
    lessonHistoryObjects: Object.values(lessonHistoriesByLessonId),
  });
  startAsNewLearner();
  addUserObjectsToState(giveClassToUserObjects(JSON.parse(text)));
  if (!activeLessonHistory || !activeLesson) return;
  gState.activeLessonHistory = fetchOrInitiateLessonHistoryObject(activeLesson);
  // Is not stored, and tells what was done in this run
  gState.activeLessonHistory.lastTimeEntered = activeLessonHistory.lastTimeEntered;
}

/** For players who begin with nothing learned. */
export function startAsNewLearner(): void {
  gState.statsObject = new Stats({});
  gState.lessonHistoriesByLessonId = {};
  gState.languageUnitHistoriesByLuId = {};
  gState.languageUnitHistoryObjects = [];
}

/** Lessons and their steps remember how far somebody came in them. */
function forgetLessonsUnderWay(): void {
  for (const lesson of getCourse().getLessons()) {
    lesson.setFlowState(undefined);
    lesson.flowHasBeenProcessed = false;
    lesson.msLastEnter = undefined;
    lesson.msLastFinishReg = undefined;
  }
}
