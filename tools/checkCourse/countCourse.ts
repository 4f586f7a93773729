import type { ContentTables, LuMaterial, TaskMaterialTable } from '@/state/content/data/contentRecords';

/** How much there is of everything, in a few lines. */
export function countCourse(tables: ContentTables): string {
  const { modules, normalLessons, conversationLessons, staticLessons, chatLessons, collections } = tables;
  const normal = Object.values(normalLessons);
  const lessons = [normal, conversationLessons, staticLessons, chatLessons].flatMap((table) =>
    Object.values(table),
  );
  const ofType = (type: string) => `${normal.filter((lesson) => lesson.type === type).length} ${type}`;
  const turns = Object.values(conversationLessons).flatMap(({ convoFlow }) => convoFlow);
  const steps = Object.values(staticLessons).flatMap(({ staticFlow }) => staticFlow);
  const infoScreens =
    countMaterial(tables.lessonInfoScreenRecords, 'infoScreen') +
    steps.filter((step) => step.typeOfThing === 'LESSON_INFO_SCREEN').length;
  const entries = Object.values(collections).reduce((sum, { lus }) => sum + lus.length, 0);
  return [
    `${count(modules)} modules with ${lessons.length} lessons, ${lessons.filter((lesson) => lesson.notAvailable).length} of them closed`,
    `  ${['normal', 'repetition', 'unit', 'alphabet', 'practice'].map(ofType).join(', ')}, ${count(conversationLessons)} dialogues, ${count(staticLessons)} static, ${count(chatLessons)} chat`,
    `${count(tables.LUs)} signs and sentences`,
    `${countMaterial(tables.ottelQuestionTasks, 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION')} questions of Ottel, ${infoScreens} info screens`,
    `${turns.length} turns in dialogues, ${turns.filter(({ who }) => who === 'USER').length} of them the learner's: ${turns.filter((turn) => turn.glossHole).length} with a hole, ${turns.filter((turn) => turn.signSequence).length} to put in order`,
    `${count(collections)} collections with ${entries} entries`,
  ].join('\n');
}

const count = (table: object): number => Object.keys(table).length;

function countMaterial(table: TaskMaterialTable, key: keyof LuMaterial): number {
  const materials = Object.values(table).flatMap((lesson) => Object.values(lesson));
  return materials.flatMap((material) => material[key] ?? []).length;
}
