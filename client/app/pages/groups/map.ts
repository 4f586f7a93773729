import '../finished/prepareNextLessons';

export { FinishedLessonPage } from '../finished/FinishedLessonPage';
export { FinishedRepetitionPage } from '../finished/FinishedRepetitionPage';
export { NewModulePage } from '../finished/NewModulePage';
export { StreakWasExtendedPage } from '../finished/streak/StreakWasExtendedPage';
export { HomePage, prerenderMap } from '../home/HomePage';
