import type { ReactElement } from 'react';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import { Div } from '../Div';

interface DropupHeaderRowProps {
  text?: string;
  textId?: TextId;
  /** The row's name for bots. */
  label: string;
  onPress: () => void;
}

/** The title of a sheet, with a back arrow. A press anywhere on the row closes the sheet. */
export function DropupHeaderRow({ text, textId, label, onPress }: DropupHeaderRowProps): ReactElement {
  return (
    <Div
      label={label}
      onPress={onPress}
      // Enlarges the press target beyond the row's height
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
