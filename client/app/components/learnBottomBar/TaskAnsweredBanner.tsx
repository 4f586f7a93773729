import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { onPressFlagIcon } from '@/components/feedback/openFeedbackDialogue';
import { Div } from '@/components/generic/Div';
import { PressShield } from '@/components/generic/inputField/PressShield';
import { bottomBarParams } from '@/layout/bottomBarParams';
import { answerHues, palette } from '@/layout/palette';
import { cw } from '@/layout/units';
import { announce } from '@/platform/touch/announce';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';

export const paramsTaskAnsweredBanner = {
  correct: {
    backgroundColor: answerHues.correct.light,
    textIdFeedback: 'Well done! 👏',
    colorFeedback: answerHues.correct.dark,
    sourceIdIcon: 'CorrectAnswerCheck',
  },
  wrong: {
    backgroundColor: answerHues.wrong.light,
    textIdFeedback: "That's incorrect",
    colorFeedback: answerHues.wrong.dark,
    sourceIdIcon: 'WrongAnswerCross',
  },
  /** The signs of the task had not loaded. */
  uncounted: {
    backgroundColor: answerHues.selected.light,
    textIdFeedback: 'The sign was still loading, so this doesn’t count.',
    colorFeedback: answerHues.selected.dark,
    sourceIdIcon: undefined,
  },
  boxShadowBanner: '0px -1px 12px rgba(169, 175, 208, 0.03)',
  labelFlagIcon: 'Report a problem',
  colorCorrectAnswer: palette.text,
  textIdCorrectAnswerLabelDefault: 'Correct answer: ',
  sizeFractionIconFeedback: 0.9,
} as const;

export type AnswerVariant = 'correct' | 'wrong' | 'uncounted';

interface TaskAnsweredBannerProps {
  variant: AnswerVariant;
  feedbackText?: string;
  correctAnswer?: string;
  correctAnswerLabel?: string;
}

/**
 * Shows the result of an answer, and speaks it for screen readers. It overlaps the content above, except in
 * conversations, where the task is at the lower edge.
 */
export function TaskAnsweredBanner(props: TaskAnsweredBannerProps): ReactElement {
  const { boxShadowBanner, textIdCorrectAnswerLabelDefault } = paramsTaskAnsweredBanner;
  const { backgroundColor } = paramsTaskAnsweredBanner[props.variant];
  const { correctAnswer, correctAnswerLabel = trans(textIdCorrectAnswerLabelDefault) } = props;
  const spokenText = [getFeedbackText(props), correctAnswer && correctAnswerLabel + correctAnswer]
    .filter(Boolean)
    .join('. ');
  useEffect(() => announce(spokenText), [spokenText]);
  const isOverContent = !gState.isInConversationLesson;
  return (
    <View style={isOverContent && { height: 0, pointerEvents: 'box-none' }}>
      <View
        style={{
          ...(isOverContent && { position: 'absolute', bottom: 0 }),
          width: '100%',
          alignItems: 'center',
          backgroundColor,
          boxShadow: boxShadowBanner,
        }}
      >
        <Div makeButtonWidth paddingVerticalCW={bottomBarParams.bannerPaddingVerticalCW}>
          <Div flexDirection="row" alignItems="center" justifyContent="space-between">
            <Feedback {...props} />
            <FlagIcon />
          </Div>
          {correctAnswer && <CorrectAnswer label={correctAnswerLabel} text={correctAnswer} />}
        </Div>
        <PressShield />
      </View>
    </View>
  );
}

function getFeedbackText({ variant, feedbackText }: TaskAnsweredBannerProps): string {
  return feedbackText ?? paramsTaskAnsweredBanner[variant].textIdFeedback;
}

function Feedback({ variant, feedbackText }: TaskAnsweredBannerProps): ReactElement {
  const { sizeIconFeedbackCW, marginRightIconCW, fontSizeUpperTextFS } = bottomBarParams;
  const { sourceIdIcon, colorFeedback } = paramsTaskAnsweredBanner[variant];
  return (
    <Div flexDirection="row" alignItems="center" extraStyleParams={{ flexShrink: 1 }}>
      {sourceIdIcon && (
        <Div
          sourceId={sourceIdIcon}
          sizeCW={sizeIconFeedbackCW * paramsTaskAnsweredBanner.sizeFractionIconFeedback}
          marginRightCW={marginRightIconCW}
        />
      )}
      <Div
        text={getFeedbackText({ variant, feedbackText })}
        fontSizeFS={fontSizeUpperTextFS}
        color={colorFeedback}
        makeBolder
      />
    </Div>
  );
}

const MIN_TARGET = 44;

function FlagIcon(): ReactElement {
  const { sizeIconActionCW } = bottomBarParams;
  const { labelFlagIcon } = paramsTaskAnsweredBanner;
  return (
    <Div
      sizeNum={MIN_TARGET}
      // A negative margin, so that the press area doesn't increase the line height
      marginNum={(cw(sizeIconActionCW) - MIN_TARGET) / 2}
      putContentCenter
      label={labelFlagIcon}
      aria-label={trans(labelFlagIcon)}
      onPress={onPressFlagIcon}
    >
      <Div sourceId="FlagIcon" sizeCW={sizeIconActionCW} />
    </Div>
  );
}

function CorrectAnswer({ label, text }: { label: string; text: string }): ReactElement {
  const { marginTopCorrectAnswerCW, fontSizeLowerTextFS } = bottomBarParams;
  const color = paramsTaskAnsweredBanner.colorCorrectAnswer;
  return (
    <Div flexDirection="row" flexWrap marginTopCW={marginTopCorrectAnswerCW}>
      <Div text={label} fontSizeFS={fontSizeLowerTextFS} color={color} />
      <Div text={text} fontSizeFS={fontSizeLowerTextFS} color={color} makeBold />
    </Div>
  );
}
