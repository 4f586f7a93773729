import { settings } from '@/state/core/settings';

const matchingGame = {
  taskType: 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS',
  showPercentage: true,
  decideProgressBar: true,
  showCounter: true,
} as const;

const matchingGames = {
  signMatching: {
    ...matchingGame,
    subType: 'repetition-words',
    length: 15,
    recycleSecondNextRefillWhenNot1stTry: true,
    msWaitFinishedScreen: 2000,
    maxLinesForTextOption: 1,
    minPoolAfterLineFilter: 15,
  },
  alphabetPractice: { ...matchingGame, subType: 'Alphabet', length: 15, msWaitFinishedScreen: 2000 },
  fingerspellingChallenge: {
    ...matchingGame,
    subType: '3-letter-fingerspelled',
    seconds: 90,
    msWaitFinishedScreen: 0,
  },
} as const;

/** Returns the length of each kind of practice, and the parameters of its game. */
export function getParamsRepetitionModes() {
  return {
    quiz: { tasksPerSession: settings.quizTasksPerSession },
    flashcards: { cardsPerSession: settings.flashcardsPerSession },
    ...matchingGames,
  };
}
