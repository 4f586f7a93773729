import { gState } from '@/state/core/gState';
import type { Course } from './Course';
import { buildCourse, buildCourseOfServer } from './data/buildCourse';
import { builtInContent } from './data/builtInContent';
import { getContentData } from './data/getContentData';
import { removeStoredContent } from './data/storedContent';
import { forgetLanguageUnits, getLUs, renewLanguageUnitsInState } from './languageUnits';
import { loadWholeCourse } from './loadWholeCourse';

/** The course, built when it is first asked for. */
export function getCourse(): Course {
  if (gState.course) gState.course.calculateStuffMaybe();
  else gState.course = buildCourseInUse();
  return gState.course;
}

/** A copy from the server that does not build is thrown away, and learners go on with the course of the app. */
function buildCourseInUse(): Course {
  const content = getContentData();
  if (content === builtInContent) return buildCourse(content, getLUs());
  try {
    return buildCourseOfServer(content, getLUs());
  } catch (error) {
    report('The course of the server does not build', error);
    removeStoredContent();
    forgetLanguageUnits();
    gState.contentData = builtInContent;
    renewLanguageUnitsInState();
    // Nobody has asked for more than its first module yet
    loadWholeCourse().catch((loadError) => report('loadWholeCourse', loadError));
    return buildCourse(builtInContent, getLUs());
  }
}

globalThis.getCourse = getCourse;
