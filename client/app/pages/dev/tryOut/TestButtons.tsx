import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';

const MARGIN_TOP = 20;

/** A column of buttons, by label. */
export function TestButtons({ buttons }: { buttons: Record<string, () => void> }): ReactElement {
  return (
    <Div putContentCenter>
      {Object.entries(buttons).map(([text, onPress]) => (
        <Button key={text} text={text} onPress={onPress} makeBlue marginTop={MARGIN_TOP} />
      ))}
    </Div>
  );
}
