import { gState } from '@/state/core/gState';

interface Named {
  id?: string | number | null;
  getId?: () => string | number;
}

const getIdField = (thing: unknown) => (thing as Named | null | undefined)?.id || null;

function getIdOfLu(lu: unknown): string | number | null {
  try {
    return (lu as Named | null | undefined)?.getId?.() || getIdField(lu);
  } catch {
    return getIdField(lu);
  }
}

/** Returns the ids of all active objects, for messages about the screen. */
export function collectGStateContext() {
  return {
    activePage: gState.activePage || null,
    lessonId: getIdField(gState.activeLesson),
    taskType: gState.activeTask?.taskType || null,
    taskId: getIdField(gState.activeTask),
    infoScreenId: getIdField(gState.activeLessonInfoScreen),
    instructionLuId: getIdOfLu(gState.activeInstruction),
    flashcardLuId: getIdOfLu(gState.activeFlashcard),
    repSessionType: getRepSessionType(),
    repCollectionId: getIdField(gState.activeRepetitionCollection),
    collectionId: getIdField(gState.activeCollection),
    collectionSignId: getIdOfLu(gState.activeCollectionSign),
    searchFieldSignId: getIdOfLu(gState.activeSearchFieldSign),
    questionaireStepId: getIdField(gState.activeQuestionaireStep),
  };
}

function getRepSessionType(): 'flashcard' | 'task' | 'singleTask' | null {
  const session = gState.activeRepSession;
  if (session?.isFlashcardRepetition) return 'flashcard';
  if (session?.isTaskRepetition) return 'task';
  return session?.isSingleTaskRepetition ? 'singleTask' : null;
}
