import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/components/generic/button/Button';

type Look = Pick<
  ButtonProps,
  'textId' | 'iconRight' | 'iconSf' | 'textColor' | 'backgroundColor' | 'shadowColor' | 'inactive'
>;

// Blue: ready. Green: the answer was right. Orange-red: it was wrong. Grey: not yet.
const blue = { textColor: 'white', backgroundColor: '#4BC7E6', shadowColor: '#0C8DAE' };
const green = { textColor: 'white', backgroundColor: '#43BB96', shadowColor: '#128D67' };
const orangeRed = { textColor: 'white', backgroundColor: '#FF7853', shadowColor: '#DA5029' };
const grey = { textColor: '#949494', backgroundColor: '#ECECEC', shadowColor: '#C9CDD3', inactive: true };

const checkAnswer = { textId: 'Check answer', iconRight: 'WhiteCheckmark', iconSf: 0.6 } as const;
const nextQuestion = { textId: 'Next question', iconRight: 'WhiteArrow', iconSf: 0.7 } as const;
const goOn = { textId: 'Continue', iconRight: 'WhiteArrow', iconSf: 0.7 } as const;

const looks = {
  checkAnswer_active: { ...checkAnswer, ...blue },
  checkAnswer_inactive: { ...checkAnswer, ...grey, iconRight: 'GrayCheckmark' },
  nextQuestion_correct: { ...nextQuestion, ...green },
  nextQuestion_wrong: { ...nextQuestion, ...orangeRed },
  nextQuestion_inactive: { ...nextQuestion, ...grey, iconRight: 'GrayArrow' },
  continue_correct: { ...goOn, ...green },
  continue_wrong: { ...goOn, ...orangeRed },
  continue_blue: { ...goOn, ...blue },
  continue_inactive: { ...goOn, ...grey, iconRight: undefined },
} satisfies Record<string, Look>;

export type ActionButtonVariant = keyof typeof looks;

interface ActionButtonProps {
  variant: ActionButtonVariant;
  onPress?: () => void;
}

/** The one button with which the learner moves through a lesson. */
export function ActionButton({ variant, onPress }: ActionButtonProps): ReactElement {
  return (
    <View style={{ alignSelf: 'center' }}>
      <Button {...looks[variant]} onPress={onPress ?? null} />
    </View>
  );
}
