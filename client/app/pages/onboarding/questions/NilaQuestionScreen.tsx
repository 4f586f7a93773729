import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { goOnFromGuidePage } from '@/pages/onboarding/goOnFromGuidePage';
import { gState } from '@/state/core/gState';
import { logQuestionaireAnswer } from './answerQuestion';
import { NilaQuestionOption } from './NilaQuestionOption';
import type { QuestionaireStep } from './QuestionaireStep';

const questionScreenParams = {
  optionSection: { paddingVerticalCW: 20, distanceCW: 10 },
  button: { textId: 'Continue', textIdStreakGoal: "I'm committed" },
} as const;

/** The answers to the guide's question. */
export function NilaQuestionScreen(): ReactElement {
  useTopics('Option was clicked');
  const question = gState.activeQuestionaireStep;
  if (!question?.getHeaderId()) throw new Error('QI2HJI');
  const { optionSection, button } = questionScreenParams;
  const isStreakGoal = gState.activePage === 'NilaStreakGoalPage';
  const continueButton = (
    <Button
      textId={isStreakGoal ? button.textIdStreakGoal : button.textId}
      inactive={!question.getIfAnswered()}
      onPress={goOn}
      setScreenBottomMargin
    />
  );
  return (
    <ColumnWithFooter footer={continueButton} startAtTop>
      <Div
        role={question.getIfMultipleChoice() ? 'group' : 'radiogroup'}
        paddingVerticalCW={optionSection.paddingVerticalCW}
        marginTopCW={question.getExtraOptionsMarginCW()}
        gapCW={optionSection.distanceCW}
      >
        {question.getIfTwoByTwo() ? <OptionGrid question={question} /> : <OptionList question={question} />}
      </Div>
    </ColumnWithFooter>
  );
}

function goOn(): void {
  logQuestionaireAnswer();
  goOnFromGuidePage();
}

function OptionList({ question }: { question: QuestionaireStep }): ReactElement[] {
  return question
    .getOptions()
    .map((option) => <NilaQuestionOption key={option.getId()} question={question} option={option} />);
}

function OptionGrid({ question }: { question: QuestionaireStep }): ReactElement[] {
  const options = question.getOptions();
  const firstOfRows = options.filter((_, index) => index % 2 === 0);
  return firstOfRows.map((first, row) => (
    <Div key={first.getId()} flexDirection="row" gapCW={questionScreenParams.optionSection.distanceCW}>
      {options.slice(2 * row, 2 * row + 2).map((option) => (
        <NilaQuestionOption key={option.getId()} question={question} option={option} isInGrid />
      ))}
    </Div>
  ));
}
