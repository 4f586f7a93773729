import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { AlertDropup, type AlertDropupProps } from './AlertDropup';

/** Shows a message on a sheet with an OK button. A plain text is shown as passed. */
export function setAlertDropup(alert: string | AlertDropupProps = {}): void {
  const props = typeof alert === 'string' ? { bodyText: alert } : alert;
  gState.dropupContent = <AlertDropup {...props} />;
  notify('dropupBox');
}

globalThis.setAlertDropup = setAlertDropup;
