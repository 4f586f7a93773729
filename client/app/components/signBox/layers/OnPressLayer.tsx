import type { ReactNode } from 'react';
import { Clickable } from '@/components/generic/Clickable';
import { SubComponent } from '@/components/generic/SubComponent';
import type { LayerProps } from '@/components/signBox/BoxProps';
import { getOptionState } from '@/components/signBox/optionState';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { pickOptionInChat } from '@/lessonActions/pickOptionInChat';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';
import type { SignState } from '@/state/signs/playing/SignState';
import { trans } from '@/texts/trans';
import { getPlayTopics } from './PlayIconLayer';
import { TurtleCorner } from './TurtleCorner';

interface OnPressLayerProps extends LayerProps {
  videoId?: string | null;
  /** Undefined for an illustration. */
  signState?: SignState;
  showTurtleCorner?: boolean;
}

/** The press handler of the box: picks an option of an open task, or plays and pauses the sign. */
export class OnPressLayer extends SubComponent<OnPressLayerProps> {
  subTo = getTopics(this.props);

  private readonly press = () => {
    const { onPress, chatStepOption, option, signState } = this.props;
    if (onPress) onPress();
    else if (chatStepOption && this.getIfCanBeChosen()) {
      pickOptionInChat(chatStepOption);
      notify('Task answer-state was changed');
    } else if (option) pressAnswer(option, option.whetherSelected());
    else signState?.signWasPressed();
  };

  /** Whether a press picks the option. Options of earlier steps play their sign instead. */
  private getIfCanBeChosen(): boolean {
    const { chatStep } = this.props;
    return chatStep === gState.activeChatStep && !gState.activeLessonHistory?.getChatStepCompletion(chatStep);
  }

  /** Whether the corner shows a check or cross instead of the turtle. */
  private getIfJudged(): boolean {
    const state = getOptionState(this.props);
    return state === 'correct' || state === 'wrong';
  }

  render(): ReactNode {
    const { option, width, height, hotkeys, signState, videoId, showTurtleCorner } = this.props;
    // Between two tasks, there is briefly no active task
    if (option && (!gState.activeTask || gState.activeTask.answerHasBeenSubmitted())) return null;
    return (
      <>
        <Clickable
          label={videoId ? `OnPressLayer ${videoId}` : 'OnPressLayer'}
          aria-label={getSpokenLabel(this.props)}
          onPress={this.press}
          hotkeys={hotkeys}
          // Inside, because the box clips its content
          style={{ width, height, outlineOffset: -3 }}
        />
        {showTurtleCorner && signState && !this.getIfJudged() && getIfCanBeSlowedDown(signState) && (
          <TurtleCorner videoId={signState.videoId} width={width} height={height} />
        )}
      </>
    );
  }
}

function getTopics({ videoId, signState, option, chatStepOption }: OnPressLayerProps): Topic[] {
  const ofAnswer: Topic[] = ['Task-answer was submitted', 'Task answer-state was changed'];
  const ofSign: Topic[] =
    signState && videoId ? [...getPlayTopics(videoId), `Sign ${videoId} playSlowDueToInit-bool changed`] : [];
  return option || chatStepOption ? [...ofSign, ...ofAnswer] : ofSign;
}

function getIfCanBeSlowedDown(signState: SignState): boolean {
  if (signState.getIfPaused() || (signState.getIfPlaysOnce() && signState.getIfFinished())) return false;
  return Boolean(
    signState.getIfPlaying() ||
      signState.getIfAutoplayIsOn() ||
      signState.getIfSlowDueToInit() ||
      signState.getIfHasClickedToPlay(),
  );
}

function getSpokenLabel(props: OnPressLayerProps): string {
  const { option, chatStep, chatStepOption, showLuIllustration, signState, languageUnit } = props;
  if (!option && !chatStepOption) {
    if (!signState) return languageUnit.getIllustrationReplacementText();
    return trans(signState.getIfPaused() ? 'Play the sign' : 'Pause the sign');
  }
  const position = option
    ? option.taskObj.getOptions().indexOf(option)
    : chatStep!.getOptions()!.indexOf(chatStepOption!);
  // The meaning is often the question, so signs are named by their position
  const name = option && showLuIllustration ? option.getText() : trans('Sign [number]', position + 1);
  return getOptionState(props) === 'selected' ? trans('[answer], selected', name) : name;
}
