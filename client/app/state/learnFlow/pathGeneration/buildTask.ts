import { copyPlain } from '@/state/basics/copyPlain';
import type { StaticTaskParams } from '@/state/content/data/contentRecords';
import { generateStaticTask } from '@/state/learnFlow/handcraftedTasks/generateStaticTask';
import { getRandomShuffle_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import type { Task } from '@/state/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';

/** Nothing, and an issue, when the task can't be made: the lesson is there without it. */
export function buildTask(params: StaticTaskParams, { lesson, issueArr }: LessonVarObj): Task | undefined {
  const copy = copyPlain(params);
  if (copy.options) getRandomShuffle_lessonSeed(copy.options);
  try {
    return generateStaticTask(copy, lesson);
  } catch (error) {
    issueArr.push(`Task can't be made: ${JSON.stringify(params)}, ${error}`);
    report(`generateStaticTask ${lesson.getId()}`, error);
    return undefined;
  }
}
