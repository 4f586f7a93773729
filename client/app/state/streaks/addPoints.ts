import type { ChatStep } from '@/state/content/ChatStep';
import type { ConversationStep } from '@/state/content/ConversationStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { TaskResponse } from '@/state/tasks/TaskResponse';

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
  gState.statsObject!.addPoints(points);
  gState.activeLessonHistory?.addPoints(points);
  gState.activeRepSession?.addPoints(points);
}

function getPoints(done: DoneThing): number {
  const { conversationStep, chatStep, lessonInfoScreen, instruction, flashcard, taskResponse } = done;
  if (conversationStep) return settings.pointsConversationStepCompletion;
  if (chatStep) return settings.pointsChatStepCompletion;
  if (lessonInfoScreen) return settings.pointsLessonInfoScreenCompletion;
  if (instruction) return settings.pointsInstructionCompletion;
  if (flashcard) return settings.pointsFlashcardResponse;
  if (!taskResponse) throw new Error('5f8d231b7f');
  return taskResponse.getPointsEarned();
}
