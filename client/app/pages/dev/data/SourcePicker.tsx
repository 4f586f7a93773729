import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';

interface SourcePickerProps {
  options: string[];
  chosen: string;
  onChoose: (option: string) => void;
}

/** Shows the selected option. A press lists the others below it. */
export function SourcePicker({ options, chosen, onChoose }: SourcePickerProps): ReactElement {
  const [isOpen, setIsOpen] = useState(false);
  const choose = (option: string) => {
    setIsOpen(false);
    if (option !== chosen) onChoose(option);
  };
  return (
    <Div
      makeButtonWidth
      backgroundColor="white"
      borderWidthNum={1}
      borderColor="#c4c9cc"
      borderRadiusCW={10}
      overflow="hidden"
    >
      <Row text={`${chosen} ${isOpen ? '▴' : '▾'}`} isChosen onPress={() => setIsOpen(!isOpen)} />
      {isOpen &&
        options.map((option) => (
          <Row key={option} text={option} isChosen={option === chosen} onPress={() => choose(option)} />
        ))}
    </Div>
  );
}

interface RowProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

function Row({ text, isChosen, onPress }: RowProps): ReactElement {
  return (
    <Div
      text={text}
      makeBoldest={isChosen}
      onPress={onPress}
      minHeightCW={40}
      justifyContent="center"
      paddingHorizontalCW={12}
      fontSizeFS={14}
    />
  );
}
