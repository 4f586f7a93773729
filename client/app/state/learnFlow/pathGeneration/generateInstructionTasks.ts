import { getRandomPickFromArr_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import { generateInstructionTask_simpleAlternative } from '../generateInstructionTask_simpleAlternative';
import type { LessonVarObj } from './LessonVarObj';

export function generateInstructionTasks(varObj: LessonVarObj): void {
  for (const entryObj of varObj.entryArr) {
    if (!entryObj.isInstruction) continue;
    const { learnLu } = entryObj;
    const options = varObj.customInstructOptions[learnLu.id];
    const customOption = options?.length ? getRandomPickFromArr_lessonSeed(options) : undefined;
    generateInstructionTask_simpleAlternative({ learnLu, entryObj, varObj, customOption });
  }
}
