import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { spellKeyParams } from '@/layout/answers/optionParams';

interface TaskKeyOptionProps {
  letter: string;
  /** The key is used in the answer. */
  isUsed?: boolean;
  /** Scale factor. */
  sf?: number;
}

/** A tile with a letter. */
export function TaskKeyOption({ letter, isUsed, sf = 1 }: TaskKeyOptionProps): ReactElement {
  const params = spellKeyParams;
  const { borderColor, backgroundColor, textColor } = isUsed ? params.selected : params.default;
  return (
    <Div
      widthCW={params.widthCW * sf}
      heightCW={params.heightCW * sf}
      borderRadiusCW={params.borderRadiusCW * sf}
      borderWidthCW={params.borderWidthCW * sf}
      borderColor={borderColor}
      backgroundColor={backgroundColor}
      putContentCenter
    >
      {!isUsed && (
        <Div text={letter} fontSizeFS={params.fontSizeFS * sf} maxFontScale={1.2} color={textColor} />
      )}
    </Div>
  );
}
