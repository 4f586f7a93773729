import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { buttonWidth, cw } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import type { ModalOption } from './ModalOptionsObj';

const BORDER_RADIUS_CW = 12;

function onPressButton(): void {
  gState.modalOptionObj = null;
  notify('Popup box was added or removed');
}

/** The options of `gState.modalOptionObj`, and a Cancel button. */
export function ModalOptions(): ReactElement {
  const options = gState.modalOptionObj?.getOptions() ?? [];
  return (
    <Div widthNum={buttonWidth()}>
      {options.map((option, index) => (
        <ModalOptionRow
          key={option.text}
          obj={option}
          isFirst={index === 0}
          isLast={index === options.length - 1}
        />
      ))}
      <Button textId="Cancel" makeWhite marginTop={cw(20)} onPress={onPressButton} />
    </Div>
  );
}

interface ModalOptionRowProps {
  obj: ModalOption;
  isFirst: boolean;
  isLast: boolean;
}

/** An option. Its press handler also has to close the list. */
export function ModalOptionRow({ obj, isFirst, isLast }: ModalOptionRowProps): ReactElement {
  function onPress(): void {
    gState.buttonPressHistory.push(`ModalOption ${obj.text} <${gState.activePage}>`);
    if (!obj.fun) throw new Error('b0797df85e');
    obj.fun();
  }
  return (
    <Div
      text={obj.text}
      onPress={onPress}
      minHeightCW={50}
      makeButtonWidth
      backgroundColor="white"
      paddingVerticalCW={6}
      paddingHorizontalCW={16}
      fontSizeFS={15}
      textAlignCenter
      putContentCenter
      borderRadiusTopCW={isFirst ? BORDER_RADIUS_CW : 0}
      borderRadiusBottomCW={isLast ? BORDER_RADIUS_CW : 0}
      borderColor="rgba(0, 0, 0, 0.3)"
      includeTopBorder={!isFirst}
    />
  );
}
