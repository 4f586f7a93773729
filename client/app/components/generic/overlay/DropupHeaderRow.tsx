import type { ReactElement } from 'react';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import { Div } from '../Div';

interface DropupHeaderRowProps {
  text?: string;
  textId?: TextId;
  /** How the bots call it. */
  label: string;
  onPress: () => void;
}

/** The title of a sheet with an arrow back. A press anywhere on it closes the sheet. */
export function DropupHeaderRow({ text, textId, label, onPress }: DropupHeaderRowProps): ReactElement {
  return (
    <Div
      label={label}
      onPress={onPress}
      // A larger target than the row is high
      paddingVerticalNum={10}
      marginVerticalNum={-10}
      makeStandardWidth
      putSelfCenterHorizontal
      flexDirection="row"
      alignItems="center"
    >
      <Div sourceId="TopBar_BackIcon" sizeCW={24} role="img" aria-label={trans('Back')} />
      <Div
        text={text ?? null}
        textId={textId}
        fontSizeFS={18}
        boldLevel={5}
        marginLeftCW={12}
        extraStyleParams={{ flexShrink: 1 }}
      />
    </Div>
  );
}
