export { ChooseFingerspellingDifficultyPage } from '../repetition/ChooseFingerspellingDifficultyPage';
export { ChooseRepetitionTypePage } from '../repetition/ChooseRepetitionTypePage';
export { RepetitionWithCardsPage } from '../repetition/RepetitionWithCardsPage';
export { RepetitionWithTasksPage } from '../repetition/RepetitionWithTasksPage';
