import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';
import { collectionEditPageScenes, collectionPageScenes } from './collectionScenes';
import { browsePageScenes } from './dictionaryScenes';
import {
  setupFinishedLessonNoStatsScenario,
  setupFinishedLessonScenario,
  setupFinishedRepetitionFlashcardScenario,
  setupFinishedRepetitionMatchModeScenario,
} from './finishedScenes';
import { setupLessonPageScenario, setupLessonPageSubscreenScenario } from './lessonScenes';
import {
  setupAlphabetScenario,
  setupFlashcardScenario,
  setupStreakWasExtendedPageScenario,
} from './practiceScenes';
import { pretendToBeLoggedIn } from './pretendToBeLoggedIn';
import type { Scenes } from './Scenes';

/** Scenes of pages whose look depends on the learner's progress. */
export const devScenariosByPage: Partial<Record<PageName, Scenes>> = {
  LessonPage: {
    'conversation lesson': () => setupLessonPageScenario('conversation'),
    'chat lesson': () => setupLessonPageScenario('chat'),
    'static lesson': () => setupLessonPageScenario('static'),
    'static lesson (instruction screen)': () => setupLessonPageSubscreenScenario('instruction'),
    'static lesson (info-screen)': () => setupLessonPageSubscreenScenario('infoScreen'),
    'static lesson (flow-screen)': () => setupLessonPageSubscreenScenario('flowScreen'),
  },
  FinishedLessonPage: {
    '(default)': setupFinishedLessonScenario,
    'chat lesson': () => setupFinishedLessonNoStatsScenario('chat'),
    'conversation lesson': () => setupFinishedLessonNoStatsScenario('conversation'),
  },
  FinishedRepetitionPage: {
    '(default)': () => {},
    'match mode': setupFinishedRepetitionMatchModeScenario,
    'flashcard session': setupFinishedRepetitionFlashcardScenario,
  },
  BrowsePage: browsePageScenes,
  CollectionPage: collectionPageScenes,
  CollectionEditPage: collectionEditPageScenes,
  RepetitionWithCardsPage: {
    '(default 1)': () => setupFlashcardScenario('dev_flashcard_1', true),
    '(default 2)': () => setupFlashcardScenario('dev_flashcard_2', false),
  },
  RepetitionWithTasksPage: { '(default)': setupAlphabetScenario },
  AuthCodePage: {
    '(default)': () => {
      gState.emailGivenInAuthFlow = 'learner@example.org';
    },
  },
  ProfilePage: { 'not logged in': () => pretendToBeLoggedIn(false) },
  StreakWasExtendedPage: { '(default)': () => setupStreakWasExtendedPageScenario(3) },
};
