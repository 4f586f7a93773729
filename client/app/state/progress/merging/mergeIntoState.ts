import { gState } from '@/state/core/gState';
import { addNewOrUpdatedUserObjectsToState } from '@/state/progress/addNewOrUpdatedUserObjectsToState';
import { leaveFuture } from '@/state/progress/records/luhParams';
import { getUserObjectById, type UserObject } from '@/state/progress/records/userObjects';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';

/** Adds an object to the learner's progress, or merges it into the live object of the same id. Gives the live one. */
export function mergeIntoState(object: UserObject): UserObject {
  const live = getUserObjectById(object.getId());
  if (live && live !== object) {
    // As the other copy did when it was read: else two tabs would correct each other without end
    if (live.objectType === 'LanguageUnitHistory') leaveFuture(live);
    return mergeLocalAndServerObj(live, object);
  }
  addNewOrUpdatedUserObjectsToState(object);
  gState.localObjWasBehind = true;
  return object;
}
