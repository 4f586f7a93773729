import { resetUserSpecificData } from '@/navFlow/account/resetUserSpecificData';
import { gState, State } from '@/state/core/gState';
import { Stats } from '@/state/progress/records/Stats';
import { updateStatsObjWhyQuestionaireStepUpdate } from './answerQuestion';
import type { QuestionaireStep } from './QuestionaireStep';
import { questionaireStepsByPage } from './questionaireStepsByPage';

function ask(page: string): QuestionaireStep {
  questionaireStepsByPage.doFunForPageMaybe(page);
  return gState.activeQuestionaireStep!;
}

function choose(question: QuestionaireStep, answerId: string): void {
  question.optionWasClicked(question.getOptions().find((option) => option.getId() === answerId)!);
  updateStatsObjWhyQuestionaireStepUpdate();
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(gState, new State(), { statsObject: new Stats({}) });
});
afterEach(() => jest.useRealTimers());

test('the guide responds to the latest selected option, and answers are stored in the order of selection', () => {
  const question = ask('NilaAskWhyHerePage');
  choose(question, 'For fun!');
  choose(question, 'Signing with family');
  expect(question.getSpeechBubbleTextId()).toBe("Let's chat with loved ones!");
  expect(gState.statsObject!.getReasonsForLearning()).toEqual(['Signing with family', 'For fun!']);
  choose(question, 'Signing with family');
  expect(question.getSpeechBubbleTextId()).toBe("You're in the right place!");
  choose(question, 'For fun!');
  expect(question.getSpeechBubbleTextId()).toBe('Why are you learning ASL?');
  expect(gState.statsObject!.getAnswer('why-here')).toEqual([]);
});

test('one goal replaces the other, and can be taken back', () => {
  const question = ask('NilaAskLearningGoalPage');
  choose(question, '15 minutes / day');
  choose(question, '5 minutes / day');
  expect(gState.statsObject!.getAnswer('learning-goal')).toBe('5 minutes / day');
  choose(question, '5 minutes / day');
  expect(gState.statsObject!.getAnswer('learning-goal')).toBeUndefined();
});

test('a question keeps its answer while its page re-renders, and is reset after another page or log-out', () => {
  const question = ask('NilaAskWhyHerePage');
  expect(ask('NilaAskWhyHerePage')).toBe(question);
  ask('NilaNamePage');
  expect(ask('NilaAskWhyHerePage')).not.toBe(question);
  resetUserSpecificData();
  expect(ask('NilaAskWhyHerePage')).toBeTruthy();
});
