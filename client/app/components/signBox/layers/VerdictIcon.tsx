import type { ReactElement } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { trans } from '@/texts/trans';

interface VerdictIconProps extends DivProps {
  /** Only "correct" and "wrong" have an icon. */
  look: 'correct' | 'wrong' | (string & {}) | null;
}

/** The check or cross on a judged answer, for people who can't tell green from red. */
export function VerdictIcon({ look, ...props }: VerdictIconProps): ReactElement | null {
  if (look !== 'correct' && look !== 'wrong') return null;
  const isRight = look === 'correct';
  return (
    <Div
      sourceId={isRight ? 'CorrectAnswerCheck' : 'WrongAnswerCross'}
      role="img"
      aria-label={trans(isRight ? 'Correct' : 'Wrong')}
      {...props}
    />
  );
}

/** A `VerdictIcon` on the corner of a small answer. */
export function VerdictBadge({ look }: Pick<VerdictIconProps, 'look'>): ReactElement {
  return <VerdictIcon look={look} sizeCW={14} position="absolute" topCW={-7} rightCW={-6} />;
}
