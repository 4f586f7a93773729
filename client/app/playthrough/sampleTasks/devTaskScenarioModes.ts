import type { TaskType } from '@/state/tasks/taskTypes';

/** The state of a previewed task: unanswered, or with an answer. */
export interface TaskMode {
  answerState?: string | null;
  answerCorrectly?: boolean;
  preferLongTextOptions?: boolean;
}

interface ModeConfig {
  includeDefaultModes?: boolean;
  excludeDefaultModes?: string[];
  /** Overrides `modesByTaskType`. */
  modes?: Record<string, TaskMode>;
}

/** The states in which developers can preview each task type, by label. */
export const devTaskScenarioModes = {
  defaultModes: {
    '(default)': { answerState: null, answerCorrectly: true },
    'answered wrongly': { answerState: 'answered wrongly', answerCorrectly: false },
    'answered correctly': { answerState: 'answered correctly', answerCorrectly: true },
    'partially completed': { answerState: 'partially completed', answerCorrectly: true },
  } as Record<string, TaskMode>,
  modesByTaskType: {
    SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: { '(long text)': { preferLongTextOptions: true } },
  } as Partial<Record<TaskType, Record<string, TaskMode>>>,
  modeConfigByTaskType: {
    MULTI_MATCH_SIGNS_WITH_TRANSLATIONS: {
      includeDefaultModes: true,
      excludeDefaultModes: ['answered wrongly', 'answered correctly', 'partially completed'],
      modes: {
        'one pair matched': { answerState: 'one pair matched', answerCorrectly: true },
        completed: { answerState: 'completed', answerCorrectly: true },
      },
    },
  } as Partial<Record<TaskType, ModeConfig>>,
};
