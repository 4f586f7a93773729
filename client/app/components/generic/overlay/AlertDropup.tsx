import type { ReactElement } from 'react';
import type { TextId } from '@/texts/table';
import { TextOptionsDropup } from './TextOptionsDropup';

export interface AlertDropupProps {
  /** Shown untranslated, unlike `bodyTextId`. */
  bodyText?: string;
  bodyTextId?: TextId;
  okButtonText?: string;
  okButtonTextId?: TextId;
  onPressOk?: () => void;
}

/** A message with one button, as the content of a drop-up sheet. */
export function AlertDropup(props: AlertDropupProps): ReactElement {
  const { okButtonText, okButtonTextId = 'OK', onPressOk, ...body } = props;
  return (
    <TextOptionsDropup
      {...body}
      yesButtonText={okButtonText}
      yesButtonTextId={okButtonTextId}
      onPressYes={onPressOk}
      hideNoButton
    />
  );
}
