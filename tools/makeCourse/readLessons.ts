import type {
  ContentTables,
  LessonId,
  LessonMaterial,
  TaskMaterialTable,
} from '@/state/content/data/contentRecords';
import type { LessonUse } from './checkTeachingOrder';
import { readChat } from './readChat';
import { type Conversation, readTurns } from './readConversation';
import type { Section } from './readCourseFile';
import { readNormalLesson } from './readNormalLesson';
import { readStaticLesson } from './readStaticLesson';
import type { Complain, SignBook } from './SignBook';

/** Reads the lessons in course order: fills the book with their signs and the tables with all but the dialogues. */
export function readLessons(
  sections: Section[],
  tables: ContentTables,
  book: SignBook,
  complain: Complain,
): { conversations: Conversation[]; uses: LessonUse[] } {
  const conversations: Conversation[] = [];
  const uses = sections.map((section): LessonUse => {
    const { id, place } = section;
    switch (id.slice(0, id.indexOf('_'))) {
      case 'NORMAL': {
        const { lesson, extras } = readNormalLesson(section, book, complain);
        tables.normalLessons[id] = lesson;
        addMaterial(tables.customQuestionTasks, id, extras.questions);
        addMaterial(tables.ottelQuestionTasks, id, extras.ottelQuestions);
        addMaterial(tables.lessonInfoScreenRecords, id, extras.infoScreens);
        return { id, taught: lesson.luIds.map((row) => row[0]!), used: lesson.luIds.flat() };
      }
      case 'CONVO': {
        const turns = readTurns(section, book);
        conversations.push({ section, turns });
        return { id, taught: [], used: turns.map(({ luId }) => luId) };
      }
      case 'STATICS': {
        const lesson = readStaticLesson(section, book, complain);
        tables.staticLessons[id] = lesson;
        const taught = lesson.staticFlow.flatMap((step) => ('lu' in step ? step.lu : []));
        const asked = lesson.staticFlow.flatMap((step) => ('mainLu' in step && step.mainLu) || []);
        return { id, taught, used: asked };
      }
      case 'CHAT':
        tables.chatLessons[id] = readChat(section);
        break;
      default:
        complain(place, 'The name of a lesson begins with NORMAL_, CONVO_, STATICS_ or CHAT_.');
    }
    return { id, taught: [], used: [] };
  });
  return { conversations, uses };
}

function addMaterial(table: TaskMaterialTable, id: LessonId, material: LessonMaterial): void {
  if (Object.keys(material).length) table[id] = material;
}
