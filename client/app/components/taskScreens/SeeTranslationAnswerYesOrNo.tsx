import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { cw } from '@/layout/units';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import type { Topic } from '@/state/core/topics';
import type { Task_YesOrNo } from '@/state/tasks/Task_YesOrNo';
import { trans } from '@/texts/trans';
import { getSpokenAnswer } from './answers/answerState';
import { unselectable } from './answers/PressMarginLayer';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

const params = taskLayoutParams.SEE_TRANSLATION_ANSWER_YES_OR_NO.yesNoSection;

const cards = {
  yes: {
    sourceId: 'YNT_Yes',
    textId: 'Yes',
    label: 'Answer yes',
    getIfChosen: (task: Task_YesOrNo) => task.userHasAnsweredYes(),
    press: (task: Task_YesOrNo) => task.clickYes(),
  },
  no: {
    sourceId: 'YNT_No',
    textId: 'No',
    label: 'Answer no',
    getIfChosen: (task: Task_YesOrNo) => task.userHasAnsweredNo(),
    press: (task: Task_YesOrNo) => task.clickNo(),
  },
} as const;

/** Asks whether a sign and a translation belong together. */
export function SeeTranslationAnswerYesOrNo(): ReactNode {
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <Div flexDirection putContentCenter paddingTopCW={params.paddingTopCW}>
        <YesOrNoIcon id="yes" />
        <YesOrNoIcon id="no" />
      </Div>
    </>
  );
}

/** Returns the inner shadow that makes the cards look like buttons. */
function getInnerShadow(): string {
  const { offsetXpx, offsetYpx, blurPx, color } = params.shadow.inset;
  const lengths = [offsetXpx, offsetYpx, blurPx].map((length) => `${cw(length)}px`);
  return `inset ${lengths.join(' ')} ${color}`;
}

class YesOrNoIcon extends SubComponent<{ id: keyof typeof cards }> {
  subTo: Topic[] = ['Task answer-state was changed', 'Task-answer was submitted'];

  private readonly press = () => {
    pressAnswer(this, cards[this.props.id].getIfChosen(gState.activeTask as Task_YesOrNo));
  };

  click(): void {
    const { id } = this.props;
    doHaptic();
    gState.buttonPressHistory.push(`STA-YoN ${id} <${gState.activePage}>`);
    cards[id].press(gState.activeTask as Task_YesOrNo);
  }

  render(): ReactNode {
    const { sourceId, textId, label, getIfChosen } = cards[this.props.id];
    const task = gState.activeTask as Task_YesOrNo;
    const canBePressed = !task.answerHasBeenSubmitted();
    const isChosen = getIfChosen(task);
    const { button, border, icon } = params;
    return (
      <Div
        {...(canBePressed && {
          label,
          onPress: this.press,
          'aria-label': getSpokenAnswer(trans(textId), isChosen),
        })}
        dataSet={{ look: isChosen ? 'selected' : undefined }}
        putContentCenter
        extraStyleParams={unselectable}
        marginHorizontalCW={button.marginHorizontalCW}
        widthCW={button.widthCW}
        minHeightCW={button.heightCW}
        borderRadiusCW={button.borderRadiusCW}
        backgroundColor={button.backgroundColor}
        borderColor={isChosen ? border.selectedColor : border.defaultColor}
        borderWidthCW={isChosen ? border.selectedWidthCW : border.defaultWidthCW}
        boxShadow={getInnerShadow()}
      >
        <Div sourceId={sourceId} sizeCW={icon.sizeCW} />
        <Div textId={textId} textAlignCenter {...params.label} />
      </Div>
    );
  }
}
