import type { ContentData, LessonRecord, ModuleRecord } from './contentRecords';

/** Serializes the content so that it fits into a browser's store: each lesson and its tasks are written only once. */
export function writeContent(content: ContentData): string {
  const { lessons, modules, tasksAndInfoScreens } = content;
  const writeLesson = (lesson: LessonRecord): LessonRecord => {
    if (!('handcraftedStuff' in lesson)) return lesson;
    const { handcraftedStuff, ...rest } = lesson;
    const isSame = JSON.stringify(handcraftedStuff) === JSON.stringify(tasksAndInfoScreens?.[lesson.id!]);
    return isSame ? rest : lesson;
  };
  const writeModule = ({ lessons: _, ...module }: ModuleRecord): ModuleRecord => module;
  return JSON.stringify({
    ...content,
    lessons: mapValues(lessons, writeLesson),
    modules: mapValues(modules, writeModule),
  });
}

function mapValues<Value>(table: Record<string, Value>, map: (value: Value) => Value): Record<string, Value> {
  return Object.fromEntries(Object.entries(table).map(([key, value]) => [key, map(value)]));
}
