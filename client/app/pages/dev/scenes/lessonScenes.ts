import { calculateSizeParams } from '@/layout/learnScreen/calculateSizeParams';
import { enterLesson } from '@/navFlow/enterLesson';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { buildRealisticFlowScreenForDev } from './material/buildRealisticFlowScreenForDev';
import { type LessonKind, pickLessonByType } from './material/pickLessonByType';
import { pickLessonInfoScreenForDev } from './material/pickLessonInfoScreenForDev';

const STEPS_OF_CONVERSATION = 2;

/** Opens the first lesson of a kind. */
export function setupLessonPageScenario(kind: LessonKind): void {
  const lesson = pickLessonByType(kind);
  gState.activePageParams = { lessonId: lesson.getId() };
  // Skips the prompts before a lesson
  settings.dontUpdateScreen = true;
  try {
    enterLesson(lesson, true);
  } finally {
    settings.dontUpdateScreen = false;
  }
  if (gState.activeLesson !== lesson) throw new Error(`Could not enter ${lesson.getId()}`);
  if (kind === 'conversation') showSecondStep();
}

function showSecondStep(): void {
  const steps = gState.activeLesson!.getConversationFlow()?.slice(0, STEPS_OF_CONVERSATION) ?? [];
  if (steps.length < STEPS_OF_CONVERSATION) return;
  gState.activeLessonHistory!.specifyConversationSteps(steps);
  gState.activeConversationSteps = steps;
  gState.activeConversationStep = steps.at(-1)!;
}

const subscreens = {
  instruction: () => {
    gState.activeInstruction = getLUsAsArr()[0]!;
  },
  infoScreen: () => {
    gState.activeLessonInfoScreen = pickLessonInfoScreenForDev(gState.activeLesson!);
  },
  flowScreen: () => {
    gState.activeFlowScreen = buildRealisticFlowScreenForDev('dev_lessonPage_flowScreen_v1');
  },
};

/** Shows an instruction, an info screen or an encouragement. */
export function setupLessonPageSubscreenScenario(subscreen: keyof typeof subscreens): void {
  setupLessonPageScenario('static');
  Object.assign(gState, {
    activeInstruction: null,
    activeLessonInfoScreen: null,
    activeTask: null,
    activeFlowScreen: null,
  });
  subscreens[subscreen]();
  calculateSizeParams();
}
