import type { ReactElement } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { trans } from '@/texts/trans';

interface VerdictIconProps extends DivProps {
  /** Other looks than these two have no icon. */
  look: 'correct' | 'wrong' | (string & {}) | null;
}

/** The check or the cross on an answer that was judged: not everybody can tell green from red. */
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

/** The same on the corner of a small answer. */
export function VerdictBadge({ look }: Pick<VerdictIconProps, 'look'>): ReactElement {
  return <VerdictIcon look={look} sizeCW={14} position="absolute" topCW={-7} rightCW={-6} />;
}
