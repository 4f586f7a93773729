import { openDropup } from '@/state/core/dropup';
import { AlertDropup, type AlertDropupProps } from './AlertDropup';

/** Shows a message on a sheet with an OK button. A string is shown untranslated. */
export function setAlertDropup(alert: string | AlertDropupProps = {}): void {
  const props = typeof alert === 'string' ? { bodyText: alert } : alert;
  openDropup(<AlertDropup {...props} />);
}

globalThis.setAlertDropup = setAlertDropup;
