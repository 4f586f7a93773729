import type { ChatStep } from '@/state/content/ChatStep';
import type { ConversationStep } from '@/state/content/ConversationStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import type { ChatStepCompletion } from '@/state/progress/records/ChatStepCompletion';
import type { Task } from '@/state/tasks/Task';
import type { TaskResponse } from '@/state/tasks/TaskResponse';

/** One thing that the learner does: an answer, a sign seen, a step of a chat. */
export type LearnStep =
  | { learnStepType: 'responded_to_task'; task: Task; taskResponse?: TaskResponse }
  | { learnStepType: 'completed_instruction'; instructionLu: LanguageUnit }
  | { learnStepType: 'completed_lesson_info_screen'; lessonInfoScreen: LessonInfoScreen }
  | { learnStepType: 'completed_chat_step'; chatStep: ChatStep }
  | { learnStepType: 'completed_conversation_step'; conversationStep: ConversationStep }
  | { learnStepType: 'answered_flashcard'; flashcardLu: LanguageUnit };

/** A chat step is done with what was chosen in it, which is nothing when it was done before. */
export type CompletedLearnStep =
  | Exclude<LearnStep, { learnStepType: 'completed_chat_step' }>
  | { learnStepType: 'completed_chat_step'; chatStepCompletion: ChatStepCompletion | undefined };
