import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getErrorText } from '@/state/logging/getErrorText';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { Stats } from '@/state/progress/records/Stats';
import { forgetLearner } from '../sandboxLearner';

/**
 * Runs `play` synchronously as a new learner, without rendering. Call `sandboxLearner` first. An error is thrown in
 * development, else returned as a report with the lines of `describePlace`.
 */
export function runGoThrough(play: () => string, describePlace: (errorLine: string) => string[]): string {
  const hapticsWereOff = globalThis.turnOffHaptics;
  forgetLearner();
  gState.statsObject = new Stats();
  settings.dontUpdateScreen = true;
  globalThis.turnOffHaptics = true;
  globalThis.fastTestReports = [];
  try {
    return play();
  } catch (error) {
    if (build.isDev) throw error;
    const reports = ['Warnings:', ...getReportLines()];
    const place = describePlace(`Error: ${getErrorText(error)}`);
    return ['Got stuck!\n', `${describeActiveLesson()}\n`, ...reports, ...place].join('\n');
  } finally {
    globalThis.turnOffHaptics = hapticsWereOff;
  }
}

/** Returns the errors reported since the start, one per line. */
export function getReportLines(): string[] {
  return (globalThis.fastTestReports ?? []).map((args) => redactSecrets(args));
}

function describeActiveLesson(): string {
  const { activeLesson } = gState;
  if (!activeLesson) return 'Not in a lesson';
  return `Current lesson: ${activeLesson.getId()} (lesson-type ${activeLesson.getLessonType()})`;
}
