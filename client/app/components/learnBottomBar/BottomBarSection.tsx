import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { distanceButtonsToScreenBottom } from '@/components/generic/buttonMeasures';
import { SubComponent } from '@/components/generic/SubComponent';
import { getIfChatStepIsCompleted } from '@/components/learnContent/getIfChatStepIsCompleted';
import { onPressContinueIcon } from '@/components/learnContent/onPressContinueIcon';
import { pressContinueInConversation } from '@/components/learnContent/pressContinueInConversation';
import { bottomBarParams, continueBarHeights } from '@/layout/bottomBarParams';
import { taskLayoutParams } from '@/layout/taskLayoutParams';
import { cw, screenWidth_native } from '@/layout/units';
import { gState } from '@/state/core/gState';
import type { Topic } from '@/state/core/topics';
import { leaveActiveTask } from '@/state/learnFlow/leaveActiveTask';
import { onPressCheckIcon } from '@/state/learnFlow/onPressCheckIcon';
import type { Task } from '@/state/tasks/Task';
import { Task_Options } from '@/state/tasks/Task_Options';
import { trans } from '@/texts/trans';
import { ActionButton, type ActionButtonVariant } from './ActionButton';
import { getCorrectAnswerText } from './getCorrectAnswerText';
import { type AnswerVariant, paramsTaskAnsweredBanner, TaskAnsweredBanner } from './TaskAnsweredBanner';

/** What the button does, and the colour behind it. */
interface ButtonBar {
  variant: ActionButtonVariant;
  onPress?: () => void;
  backgroundColor?: string;
  /** Lets touches beside the button through to what lies below the bar. */
  isSeeThrough?: boolean;
}

const getAnswerVariant = (task: Task): AnswerVariant => (task.answerIsCorrect() ? 'correct' : 'wrong');

/** The bar under the learn content: one button to go on, and what there is to say to an answer. */
export class BottomBarSection extends SubComponent {
  subTo: Topic[] = [
    'Task-answer was submitted',
    'Changed task/instruction/info-screen',
    'Moved on from answered task in conversation',
    'Task answer-state was changed',
    'Start/stop waiting for chat-step',
    'Chat-step was added',
    'User saw sign in conversation',
    'User pressed continue in conversation',
  ];

  render(): ReactNode {
    const { activeTask: task, isInConversationLesson, isInChatLesson } = gState;
    const isFinishedMatchGame =
      task?.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS' &&
      task.answerHasBeenSubmitted() &&
      !this.getIfMatchGameHasButton(task);
    const takesRoom = (isInConversationLesson || isInChatLesson) && !isFinishedMatchGame;
    if (takesRoom) return this.renderConversationOrChatBottomBar();
    return <View style={overlayStyle}>{this.content()}</View>;
  }

  content(): ReactNode {
    const task = gState.activeTask;
    if (!task) return this.renderContinue();
    return task.answerHasBeenSubmitted() ? this.renderTaskSubmitted(task) : this.renderTaskActive(task);
  }

  renderContinue(): ReactElement {
    const variant = this.isContinueActive() ? 'continue_blue' : 'continue_inactive';
    return this.renderFullHeightButtonBar({ variant, onPress: onPressContinueIcon });
  }

  isContinueActive(): boolean {
    const { activeConversationStep, activeChatStep } = gState;
    if (gState.isInConversationLesson) {
      return Boolean(gState.activeFullConvoVidUrl || activeConversationStep?.whetherSignHasBeenSeenByUser());
    }
    if (!gState.isInChatLesson || !activeChatStep) return true;
    const optionCount = activeChatStep.getOptions()?.length ?? 0;
    return optionCount < 2 || getIfChatStepIsCompleted(activeChatStep);
  }

  renderTaskActive(task: Task): ReactNode {
    if (task.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS') {
      return this.getIfMatchGameHasButton(task) ? this.renderMultiMatchLessonActiveBottomBar() : null;
    }
    return this.renderButtonSection({ ...this.getCheckButton(task), isSeeThrough: true });
  }

  /** The game ends by itself; the button shows where it will go on. */
  renderMultiMatchLessonActiveBottomBar(): ReactElement {
    return this.renderButtonSection({ variant: 'nextQuestion_inactive' });
  }

  private getIfMatchGameHasButton(task: Task): boolean {
    const { hideBottomButtonInLessons } = taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS;
    return (
      task.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS' &&
      (gState.isInNormalLesson || gState.isInStaticLesson) &&
      !hideBottomButtonInLessons
    );
  }

  private getCheckButton(task: Task): ButtonBar {
    const variant = task.answerCanBeSubmitted() ? 'checkAnswer_active' : 'checkAnswer_inactive';
    return { variant, onPress: onPressCheckIcon };
  }

  renderTaskSubmitted(task: Task): ReactElement {
    const answer = getAnswerVariant(task);
    const { gapBetweenAnsweredBannerAndButtonSectionCW: gapCW } = bottomBarParams;
    return (
      <View>
        {this.renderAnsweredBanner(task)}
        {gapCW > 0 && <View style={{ height: cw(gapCW) }} />}
        {this.renderButtonSection({
          variant: `nextQuestion_${answer}`,
          onPress: leaveActiveTask,
          backgroundColor: this.getBackgroundColorButtonSectionWhenAnswered(answer),
        })}
      </View>
    );
  }

  renderConversationOrChatBottomBar(): ReactNode {
    const task = gState.activeTask;
    if (!task) return this.renderContinue();
    if (task.taskType === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS') return this.renderTaskActive(task);
    if (!task.answerHasBeenSubmitted()) return this.renderFullHeightButtonBar(this.getCheckButton(task));
    const answer = getAnswerVariant(task);
    return (
      <View>
        {this.renderAnsweredBanner(task)}
        {this.renderFullHeightButtonBar({
          variant: `continue_${answer}`,
          onPress: () => {
            leaveActiveTask();
            pressContinueInConversation();
          },
          backgroundColor: this.getBackgroundColorButtonSectionWhenAnswered(answer),
        })}
      </View>
    );
  }

  /** The button is at the same place in all bars; higher ones have more room above it. */
  renderFullHeightButtonBar(bar: ButtonBar): ReactElement {
    const extraHeight = cw(this.getFullHeightCW()) - cw(bottomBarParams.heightButtonSectionCW);
    return (
      <View>
        {extraHeight > 0 && <View style={{ height: extraHeight, backgroundColor: bar.backgroundColor }} />}
        {this.renderButtonSection(bar)}
      </View>
    );
  }

  private getFullHeightCW(): number {
    if (gState.activeLessonInfoScreen) return continueBarHeights.heightOuterContinueInfoScreenCW;
    return gState.isInConversationLesson || gState.isInChatLesson
      ? continueBarHeights.heightOuterContinueConversationLessonCW
      : continueBarHeights.heightOuterContinueCW;
  }

  private renderButtonSection({ variant, onPress, backgroundColor, isSeeThrough }: ButtonBar): ReactElement {
    const above = bottomBarParams.buttonVerticalDistribution;
    return (
      <View
        style={{
          width: screenWidth_native(),
          // A label in a large font makes the button higher
          minHeight: cw(bottomBarParams.heightButtonSectionCW),
          paddingBottom: distanceButtonsToScreenBottom(),
          backgroundColor: backgroundColor ?? bottomBarParams.backgroundColorButtonSection,
          pointerEvents: isSeeThrough ? 'box-none' : 'auto',
          ...this.getButtonSectionStyleParams(),
        }}
      >
        <View style={{ flexGrow: above, pointerEvents: 'none' }} />
        <ActionButton variant={variant} onPress={onPress} />
        <View style={{ flexGrow: 1 - above, pointerEvents: 'none' }} />
      </View>
    );
  }

  getButtonSectionStyleParams(): ViewStyle {
    const { borderTopWidthButtonSectionCW, borderTopColorButtonSection } = bottomBarParams;
    if (!borderTopWidthButtonSectionCW) return {};
    return { borderTopWidth: cw(borderTopWidthButtonSectionCW), borderTopColor: borderTopColorButtonSection };
  }

  /** Banner and button read as one panel. */
  getBackgroundColorButtonSectionWhenAnswered(answer: AnswerVariant): string {
    return bottomBarParams.shouldMatchBackgroundColorButtonSectionToAnsweredBanner
      ? paramsTaskAnsweredBanner[answer].backgroundColor
      : bottomBarParams.backgroundColorButtonSection;
  }

  renderAnsweredBanner(task: Task): ReactElement {
    if (task.answerIsCorrect())
      return <TaskAnsweredBanner variant="correct" feedbackText={trans('Well done!')} />;
    const isAlmostRight = task instanceof Task_Options && task.userPickedTheRightSigns();
    const correct = this.getCorrectAnswerBannerText(task);
    return (
      <TaskAnsweredBanner
        variant="wrong"
        feedbackText={isAlmostRight ? trans('Almost, but not quite!') : trans('Incorrect answer')}
        correctAnswer={correct?.answerText}
        correctAnswerLabel={correct?.labelText}
      />
    );
  }

  /** A banner without the right answer is better than none. */
  getCorrectAnswerBannerText(task: Task): { labelText: string; answerText: string } | undefined {
    try {
      const answerText = getCorrectAnswerText(task);
      return answerText ? { labelText: trans('Correct answer: '), answerText } : undefined;
    } catch {
      return undefined;
    }
  }
}

const overlayStyle: ViewStyle = {
  position: 'absolute',
  left: 0,
  bottom: 0,
  zIndex: 50,
  elevation: 10,
  pointerEvents: 'box-none',
};
