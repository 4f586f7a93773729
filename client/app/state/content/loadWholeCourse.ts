import { afterInteractions } from '@/platform/device/afterInteractions';
import { gState } from '@/state/core/gState';
import { builtInContent, fetchRestOfCourse, getIfCourseIsWhole } from './data/builtInContent';
import { getContentData } from './data/getContentData';
import { getCourse } from './getCourse';
import { forgetLanguageUnits, renewLanguageUnitsInState } from './languageUnits';

let loading: Promise<void> | undefined;

/**
 * A new learner begins with the first module, which comes with the program. Everybody else, and every page that shows more
 * of the course, waits for this. Lessons and signs that are in use stay the same objects.
 */
export function loadWholeCourse(): Promise<void> {
  // A copy from the server is whole
  if (getContentData() !== builtInContent) return Promise.resolve();
  loading ??= load().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

async function load(): Promise<void> {
  if (getIfCourseIsWhole()) return;
  await fetchRestOfCourse();
  // One may have come meanwhile
  if (getContentData() !== builtInContent) return;
  forgetLanguageUnits();
  if (!gState.course) return;
  gState.course = null;
  await afterInteractions();
  renewLanguageUnitsInState();
  getCourse();
  if (gState.activeLesson) gState.activeModule = gState.activeLesson.getModule();
}
