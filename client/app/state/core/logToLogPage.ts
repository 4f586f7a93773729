import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';

/** An entry of the developers' log page. */
export interface LogPageEntry {
  /** Category, from general to specific: the service or area, the operation, then a stage, status or name. */
  categoryLevels: string[];
  comment?: string;
  params?: Record<string, unknown>;
  when?: Date;
  /** Marks entries that a server log would contain. They are not sent. */
  wouldHaveBeenSentToServer?: true;
}

export const deviceTypeStr = build.isAndroid ? 'Android' : build.isIos ? 'iOS' : 'Web';

export function logToLogPage(entry: LogPageEntry): void {
  try {
    if (!entry.categoryLevels?.length) throw new Error('e2697e21ad');
    entry.when = new Date();
    gState.loggingLog.push(entry);
    entry.params ??= {};
    if (!isAttributionEntry(entry.categoryLevels)) return;
    Object.assign(entry.params, {
      deviceTypeStr,
      userEmail: gState.userEmail || gState.emailGivenInAuthFlow,
    });
    entry.wouldHaveBeenSentToServer = true;
  } catch (error) {
    reportLocal('e736437a8f', error);
  }
}

function isAttributionEntry([area, operation, status]: string[]): boolean {
  if (area !== 'Adjust') return false;
  if (operation === 'event') return Boolean(status);
  return (
    operation === 'callback-listener' &&
    (status === 'Event Tracking Failed' || status === 'Session Tracking Failed')
  );
}
