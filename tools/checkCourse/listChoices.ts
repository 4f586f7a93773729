import type { ContentTables, LessonId, LuId, LuMaterial } from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';

const kinds = {
  textOptions: 'not',
  pickFrom4Signs: 'signs',
  glossHole: 'hole',
} satisfies Partial<Record<keyof LuMaterial, string>>;

/** What every sentence is asked with, module by module, to be read as a learner who hasn't seen the clip. */
export function listChoices(tables: ContentTables): string {
  const { modules, generatedTaskMaterial, handcraftedTaskOverrides, conversationLessons, LUs } = tables;
  const luIds = new Map(Object.entries(LUs).map(([luId, { videoId }]) => [videoId, luId]));
  const listTurns = (lessonId: LessonId): [LuId, LuMaterial][] =>
    (conversationLessons[lessonId]?.convoFlow ?? []).map((turn) => [luIds.get(turn.videoId)!, turn]);
  return Object.values(modules)
    .flatMap(({ title, lessons }, index) => [
      `\n# ${index + 1} ${title}`,
      ...lessons.flatMap((id) => {
        const material = generatedTaskMaterial[id] ?? handcraftedTaskOverrides[id];
        const asked = material ? Object.entries(material) : listTurns(id);
        const sentences = asked.filter(([luId]) => LUs[luId]!.isSentence);
        return [
          `\n## ${id}`,
          ...sentences.map(([luId, tasks]) => describe(luId, String(LUs[luId]!.gloss), tasks)),
        ];
      }),
    ])
    .join('\n');
}

function describe(text: string, gloss: string, tasks: LuMaterial): string {
  const lines = Object.entries(kinds).flatMap(([kind, name]) => {
    const choices = ensureArr(tasks[kind as keyof typeof kinds] ?? []) as string[];
    return choices.length > 0 ? `    ${name}: ${choices.join(' | ')}` : [];
  });
  return [`${text} = ${gloss}`, ...lines].join('\n');
}
