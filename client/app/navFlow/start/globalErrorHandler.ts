import { build } from '@/platform/device/build';
import { onUncaughtError } from '@/platform/device/uncaughtErrors';
import { getDiagnosticParams } from '@/state/analytics/getDiagnosticParams';
import { gState } from '@/state/core/gState';
import { getErrorText } from '@/state/logging/getErrorText';
import { logToServer } from '@/state/logging/logToServer';
import { trackObj } from '@/state/logging/trackObj';

const MAX_HANDLED_ERRORS = 10;
const DEV_MESSAGE_MS = 4500;
let errorCount = 0;

export function addErrorListener_native(): void {
  onUncaughtError(globalErrorHandler);
}

/** Reports an uncaught error. Never throws. Ignores errors after the first ten. */
export function globalErrorHandler(error: unknown, isFatal: boolean): void {
  errorCount++;
  if (errorCount > MAX_HANDLED_ERRORS) return;
  try {
    const message = `${isFatal ? 'GH-F: ' : 'GH-NF: '}${getPlace()}${getErrorText(error) || String(error)}`;
    report(message);
    logToServer({
      type: 'Global error-handler',
      message,
      userEmail: gState.userEmail,
      params: getDiagnosticParams(),
    });
    if (build.isDev) showToDeveloper(message);
  } catch {
    // An error while reporting can't be reported
  }
}

function getPlace(): string {
  return [gState.activePage, gState.activeLesson?.getId()]
    .map((place) => (place ? `${place} ` : ''))
    .join('');
}

function showToDeveloper(message: string): void {
  const steps = `${trackObj.getLastKeys()} | ${trackObj.getActiveStrings()}`;
  globalThis.setFlashMessage?.(`Something went wrong: ${message} | ${steps}`, DEV_MESSAGE_MS);
}
