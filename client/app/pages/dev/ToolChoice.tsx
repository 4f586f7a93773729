import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { ToolButton } from './ToolButton';

interface ToolChoiceProps<Key extends string> {
  /** Labels by their keys. */
  options: Record<Key, string>;
  chosen?: Key;
  onChoose: (key: Key) => void;
}

/** A row of options, one of which is selected. */
export function ToolChoice<Key extends string>(props: ToolChoiceProps<Key>): ReactElement {
  const { options, chosen, onChoose } = props;
  return (
    <Div flexDirection="row" flexWrap gapCW={4}>
      {(Object.keys(options) as Key[]).map((key) => (
        <ToolButton key={key} text={options[key]} isActive={key === chosen} onPress={() => onChoose(key)} />
      ))}
    </Div>
  );
}
