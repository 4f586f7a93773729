import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FillInHoleAnswerSection } from '@/components/taskScreens/answers/FillInHoleAnswerSection';
import { OptionRows } from '@/components/taskScreens/answers/OptionRows';
import { SignSequenceAnswerArea } from '@/components/taskScreens/answers/SignSequenceAnswerArea';
import { TaskTextOptionsSection } from '@/components/taskScreens/answers/TaskTextOptionsSection';
import { TaskHeader } from '@/components/taskScreens/TaskHeader';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { cw } from '@/layout/units';
import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';

const MARGIN_TOP_CW = 20;

/** The task about the sign above it. */
export function TaskInConversation(): ReactNode {
  const task = gState.activeTask;
  if (!task) return null;
  return (
    <View style={{ marginTop: cw(MARGIN_TOP_CW), alignItems: 'center' }}>
      <TaskHeader />
      {renderAnswers(task)}
    </View>
  );
}

function renderAnswers(task: Task): ReactNode {
  switch (task.taskType) {
    case 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION':
      return <TaskTextOptionsSection />;
    case 'FILL_IN_GLOSS_HOLE':
      return (
        <>
          <FillInHoleAnswerSection {...taskLayoutParams.FILL_IN_GLOSS_HOLE.answerSection} />
          <OptionRows />
        </>
      );
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return (
        <>
          <SignSequenceAnswerArea />
          <OptionRows />
        </>
      );
    default:
      throw new Error(`TaskInConversation: no renderer for taskType=${task.taskType} (d228ce9747)`);
  }
}
