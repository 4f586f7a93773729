import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/components/generic/button/Button';
import { answerHues, palette } from '@/layout/palette';

type Look = Pick<
  ButtonProps,
  'textId' | 'iconRight' | 'iconSf' | 'textColor' | 'backgroundColor' | 'shadowColor' | 'inactive'
>;

const paint = ({ main, dark }: { main: string; dark: string }) => ({
  textColor: 'white',
  backgroundColor: main,
  shadowColor: dark,
});
const ready = paint(palette.blue);
const correct = paint(answerHues.correct);
const wrong = paint(answerHues.wrong);
const grey = { textColor: '#949494', backgroundColor: palette.line, shadowColor: '#C9CDD3', inactive: true };

const checkAnswer = { textId: 'Check answer', iconRight: 'WhiteCheckmark', iconSf: 0.6 } as const;
const nextQuestion = { textId: 'Next question', iconRight: 'WhiteArrow', iconSf: 0.7 } as const;
const goOn = { textId: 'Continue', iconRight: 'WhiteArrow', iconSf: 0.7 } as const;

const looks = {
  checkAnswer_active: { ...checkAnswer, ...ready },
  checkAnswer_inactive: { ...checkAnswer, ...grey, iconRight: 'GrayCheckmark' },
  nextQuestion_correct: { ...nextQuestion, ...correct },
  nextQuestion_wrong: { ...nextQuestion, ...wrong },
  nextQuestion_uncounted: { ...nextQuestion, ...ready },
  nextQuestion_inactive: { ...nextQuestion, ...grey, iconRight: 'GrayArrow' },
  continue_correct: { ...goOn, ...correct },
  continue_wrong: { ...goOn, ...wrong },
  continue_uncounted: { ...goOn, ...ready },
  continue_blue: { ...goOn, ...ready },
  continue_inactive: { ...goOn, ...grey, iconRight: undefined },
} satisfies Record<string, Look>;

export type ActionButtonVariant = keyof typeof looks;

interface ActionButtonProps {
  variant: ActionButtonVariant;
  onPress?: () => void;
}

/** The main button of a lesson. */
export function ActionButton({ variant, onPress }: ActionButtonProps): ReactElement {
  return (
    <View style={{ alignSelf: 'center' }}>
      <Button {...looks[variant]} onPress={onPress ?? null} />
    </View>
  );
}
