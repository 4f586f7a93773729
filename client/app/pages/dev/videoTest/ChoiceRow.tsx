import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { videoTestParams } from './videoTestParams';

const { chosen, other, gapCW, ...params } = videoTestParams.choice;

interface ChoiceRowProps<Key extends string> {
  /** From key to label, in the order shown. */
  labels: Record<Key, string>;
  isChosen: (key: Key) => boolean;
  onChoose: (key: Key) => void;
  role?: 'tab';
}

/** Small buttons side by side. Those that are chosen are dark. */
export function ChoiceRow<Key extends string>({
  labels,
  isChosen,
  onChoose,
  role,
}: ChoiceRowProps<Key>): ReactElement {
  return (
    <Div flexDirection flexWrap gapCW={gapCW}>
      {(Object.keys(labels) as Key[]).map((key) => (
        <Div
          key={key}
          text={labels[key]}
          role={role}
          aria-selected={isChosen(key)}
          onPress={() => onChoose(key)}
          justifyContent="center"
          {...params}
          {...(isChosen(key) ? chosen : other)}
        />
      ))}
    </Div>
  );
}
