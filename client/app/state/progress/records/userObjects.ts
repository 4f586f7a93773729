import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import type { LessonHistory } from './LessonHistory';
import type { Stats } from './Stats';
import { type ObjectWithoutContent, withoutContent } from './withoutContent';

/** A stored object of a learner's progress, with an id of its own. */
export type UserObject = Stats | LessonHistory | LanguageUnitHistory;
/** Includes objects whose sign or lesson the current course lacks. */
export type StorableObject = UserObject | ObjectWithoutContent;

/** Returns the live object by id: "StatsObj", "LH_" and a lesson id, or "LUH_" and a sign id. */
export function getUserObjectById(id: string): UserObject | null {
  if (!id) throw new Error('findUserObject not provided in findUserObjects');
  if (id.includes('LUH_')) return gState.languageUnitHistoriesByLuId[id.replace('LUH_', '')] ?? null;
  if (id.includes('LH_')) return gState.lessonHistoriesByLessonId[id.replace('LH_', '')] ?? null;
  return gState.statsObject?.getId() === id ? gState.statsObject : null;
}

/** Like `getUserObjectById`, including objects that the current course lacks. */
export function getStorableObjectById(id: string): StorableObject | null {
  return getUserObjectById(id) ?? withoutContent.get(id) ?? null;
}

/** Returns all progress of the learner. */
export function getStorableObjects(): StorableObject[] {
  const { statsObject, lessonHistoriesByLessonId, languageUnitHistoryObjects } = gState;
  return [
    ...(statsObject ? [statsObject] : []),
    ...Object.values(lessonHistoriesByLessonId),
    ...languageUnitHistoryObjects,
    ...withoutContent.values(),
  ];
}
