import type { LuId } from '@/state/content/data/contentRecords';
import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';

/** What was taught or shown before the lesson. Of a lesson outside the course: everything. */
export function getLuIdsInNormalAndStaticLessonsPriorToLesson(lesson: Lesson): Set<LuId> {
  const luIds = new Set<LuId>();
  for (const other of getLessonsBefore(lesson)) {
    if (!other.isNormalLesson() && !other.isStaticLesson()) continue;
    for (const luId of getLuIds(other)) luIds.add(luId);
  }
  return luIds;
}

/** What a lesson shows changes only when it is planned anew. Every lesson asks this of all before it. */
const knownLuIds = new WeakMap<Lesson, { flowState: unknown; luIds: LuId[] }>();

function getLuIds(lesson: Lesson): LuId[] {
  const flowState = lesson.getFlowState();
  const known = knownLuIds.get(lesson);
  if (known && known.flowState === flowState) return known.luIds;
  const luIds = [...lesson.getLUs()].map(({ id }) => id);
  knownLuIds.set(lesson, { flowState, luIds });
  return luIds;
}

export function getLessonsBefore(lesson: Lesson): Lesson[] {
  const lessons = getAvailableLessons();
  const index = lessons.indexOf(lesson);
  return index < 0 ? lessons : lessons.slice(0, index);
}
