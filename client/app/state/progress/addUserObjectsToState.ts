import { mergeIntoState } from './merging/mergeIntoState';
import type { UserObjects } from './records/giveClassToUserObjects';
import { LanguageUnitHistory } from './records/LanguageUnitHistory';
import { LessonHistory } from './records/LessonHistory';
import { Stats } from './records/Stats';

/** Merges loaded objects into the state, which may have changed while they loaded. */
export function addUserObjectsToState(objects: Partial<UserObjects>): void {
  const { statsObject, lessonHistoryObjects, languageUnitHistoryObjects } = objects;
  try {
    if (statsObject) {
      if (!(statsObject instanceof Stats)) throw new Error('9c7c99ced1');
      mergeIntoState(statsObject);
    }
    if (lessonHistoryObjects?.length) {
      if (!(lessonHistoryObjects[0] instanceof LessonHistory)) throw new Error('23949da65b');
      lessonHistoryObjects.forEach(mergeIntoState);
    }
    if (languageUnitHistoryObjects?.length) {
      if (!(languageUnitHistoryObjects[0] instanceof LanguageUnitHistory)) throw new Error('f2434ae1d5');
      languageUnitHistoryObjects.forEach(mergeIntoState);
    }
  } catch (error) {
    report('addUserObjectsToState', error);
  }
}
