import type { ChatStep } from '@/state/content/ChatStep';
import type { ConversationStep } from '@/state/content/ConversationStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import { gState } from '@/state/core/gState';
import { takeUnreadProgress } from '@/state/progress/device/fetchUserObjectsFromAsyncStorage';
import type { TaskResponse } from '@/state/tasks/TaskResponse';

const POINTS_FOR_STEP = 5;

/** One of them: what the learner gets points for. */
interface DoneThing {
  taskResponse?: TaskResponse;
  instruction?: LanguageUnit;
  lessonInfoScreen?: LessonInfoScreen;
  flashcard?: LanguageUnit;
  chatStep?: ChatStep;
  conversationStep?: ConversationStep;
}

/** Credits a finished step to the learner, and to the lesson or practice session that it belongs to. */
export function addPoints(done: DoneThing): void {
  const points = getPoints(done);
  if (!points) return;
  // On top of those that another tab has stored meanwhile
  takeUnreadProgress();
  gState.statsObject!.addPoints(points);
  gState.activeLessonHistory?.addPoints(points);
  gState.activeRepSession?.addPoints(points);
}

function getPoints({ taskResponse, ...step }: DoneThing): number {
  if (Object.values(step).some(Boolean)) return POINTS_FOR_STEP;
  if (!taskResponse) throw new Error('5f8d231b7f');
  return taskResponse.getPointsEarned();
}
