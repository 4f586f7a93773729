import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from './records/LanguageUnitHistory';
import type { UserObject } from './records/userObjects';

export function addNewOrUpdatedUserObjectsToState(objects: UserObject | UserObject[]): void {
  for (const object of [objects].flat()) {
    if (!object) throw new Error('ef783dd912');
    if (typeof object !== 'object') report('dealWithObject !== object');
    else if (object.objectType) addToState(object);
  }
}

function addToState(object: UserObject): void {
  if (object.objectType === 'Stats') gState.statsObject = object;
  else if (object.objectType === 'LessonHistory')
    gState.lessonHistoriesByLessonId[object.getLessonId()] = object;
  else if (object.objectType === 'LanguageUnitHistory') addLuhToState(object);
  else report('dealWithObject else');
}

function addLuhToState(luh: LanguageUnitHistory): void {
  const luId = luh.getLuId();
  const { languageUnitHistoryObjects: list, languageUnitHistoriesByLuId: byLuId } = gState;
  const known = byLuId[luId];
  if (!known) list.push(luh);
  else if (known !== luh) list[list.indexOf(known)] = luh;
  if (!luId) throw new Error('9b9ca012fa');
  byLuId[luId] = luh;
}
