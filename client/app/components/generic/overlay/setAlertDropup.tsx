import type { ReactElement } from 'react';
import { openDropup } from '@/state/core/dropup';
import type { TextId } from '@/texts/table';
import { TextOptionsDropup } from './TextOptionsDropup';

interface AlertDropupProps {
  /** Shown untranslated, unlike `bodyTextId`. */
  bodyText?: string;
  bodyTextId?: TextId;
  okButtonText?: string;
  okButtonTextId?: TextId;
  onPressOk?: () => void;
}

/** A message with one button, as the content of a drop-up sheet. */
function AlertDropup(props: AlertDropupProps): ReactElement {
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

/** Shows a message on a sheet with an OK button. A string is shown untranslated. */
export function setAlertDropup(alert: string | AlertDropupProps = {}): void {
  const props = typeof alert === 'string' ? { bodyText: alert } : alert;
  openDropup(<AlertDropup {...props} />);
}

globalThis.setAlertDropup = setAlertDropup;
