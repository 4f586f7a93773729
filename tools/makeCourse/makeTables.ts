import type {
  ContentTables,
  GlossToken,
  LessonId,
  LessonMaterial,
  LuId,
  ModuleTableRecord,
  TaskMaterialTable,
} from '@/state/content/contentRecords';
import { getAlikeTest } from './alike';
import { checkTeachingOrder, type LessonUse } from './checkTeachingOrder';
import { makeLuTable } from './makeLuTable';
import { makeTaskMaterial } from './makeTaskMaterial';
import { ClipNames } from './makeVideoIds';
import { readChat } from './readChat';
import { readCollections, readGroups } from './readCollections';
import { makeConversation, readTurns, type Turn } from './readConversation';
import type { CourseFile, Section } from './readCourseFile';
import { readNormalLesson } from './readNormalLesson';
import { readStaticLesson } from './readStaticLesson';
import { getPlainSign, SignBook } from './SignBook';

/** The frame of every clip: air above the head is cut, the hands keep their room. */
const DEFAULT_FRAMING = { a: 3, b: 7, c: 75, d: 3 };

/** Makes the app's tables of the course's source. What is wrong in the source is told in plain sentences. */
export function makeTables(
  moduleFiles: CourseFile[],
  collectionFile: CourseFile,
  alikeFile: CourseFile,
): { tables: ContentTables; problems: string[] } {
  const problems: string[] = [];
  const complain = (place: string, message: string): void => void problems.push(`${place}: ${message}`);
  const book = new SignBook(complain);
  const clips = new ClipNames();
  const tables = makeEmptyTables();
  const conversations: { section: Section; turns: Turn[] }[] = [];
  const uses: LessonUse[] = [];

  function readLesson(section: Section): void {
    const { id } = section;
    const kind = id.slice(0, id.indexOf('_'));
    if (kind === 'NORMAL') {
      const { lesson, extras } = readNormalLesson(section, book, complain);
      tables.normalLessons[id] = lesson;
      addMaterial(tables.customQuestionTasks, id, extras.questions);
      addMaterial(tables.ottelQuestionTasks, id, extras.ottelQuestions);
      addMaterial(tables.lessonInfoScreenRecords, id, extras.infoScreens);
      uses.push({ id, taught: lesson.luIds.map((row) => row[0]!), used: lesson.luIds.flat() });
    } else if (kind === 'CONVO') {
      const turns = readTurns(section, book);
      conversations.push({ section, turns });
      uses.push({ id, taught: [], used: turns.map(({ luId }) => luId) });
    } else if (kind === 'STATICS') {
      const lesson = readStaticLesson(section, book, complain);
      tables.staticLessons[id] = lesson;
      const taught = lesson.staticFlow.flatMap((step) => ('lu' in step ? step.lu : []));
      const used = lesson.staticFlow.flatMap((step) => ('mainLu' in step && step.mainLu ? step.mainLu : []));
      uses.push({ id, taught, used });
    } else if (kind === 'CHAT') {
      tables.chatLessons[id] = readChat(section);
    } else {
      complain(section.place, 'The name of a lesson begins with NORMAL_, CONVO_, STATICS_ or CHAT_.');
    }
  }

  for (const { heading, sections } of moduleFiles) {
    for (const section of sections) readLesson(section);
    tables.modules[heading.id] = getModule(heading, sections);
  }
  const { collections, groups } = readCollections(collectionFile, book);
  const areAlike = getAlikeTest(readGroups(alikeFile.heading.lines, book));
  book.checkNames();
  checkTeachingOrder(uses, book, complain);
  if (problems.length) return { tables, problems };

  tables.collections = collections;
  tables.glossAlts = makeGlossAlts(groups, book);
  tables.generatedTaskMaterial = makeTaskMaterial(tables.normalLessons, { book, groups, areAlike });
  tables.LUs = makeLuTable(book, clips);
  const getVideo = (id: LuId) => tables.LUs[id]!.videoId!;
  for (const { section, turns } of conversations) {
    const fullVideo = clips.get(section.id);
    tables.conversationLessons[section.id] = makeConversation(section, turns, fullVideo, getVideo, book);
  }
  tables.sourceVidCategories = clips.getCategories();
  return { tables, problems };
}

function makeEmptyTables(): ContentTables {
  return {
    modules: {},
    normalLessons: {},
    conversationLessons: {},
    staticLessons: {},
    chatLessons: {},
    LUs: {},
    nonSignLUs: {},
    generatedTaskMaterial: {},
    handcraftedTaskOverrides: {},
    ottelQuestionTasks: {},
    customQuestionTasks: {},
    lessonInfoScreenRecords: {},
    collections: {},
    glossAlts: [],
    sourceVidCategories: {},
    videoIdSizings: { '(default)': DEFAULT_FRAMING },
  };
}

function addMaterial(table: TaskMaterialTable, id: LessonId, material: LessonMaterial): void {
  if (Object.keys(material).length) table[id] = material;
}

function getModule({ title = '', facts }: Section, sections: Section[]): ModuleTableRecord {
  const { icon, version } = facts;
  return { title, ...(version && { versionTag: version }), icon, lessons: sections.map(({ id }) => id) };
}

/** The groups as they stand in glosses. A question ends in a sign with "?", and so can all signs of its group. */
function makeGlossAlts(groups: GlossToken[][], book: SignBook): GlossToken[][] {
  const sentences = book.getAll().filter(({ kind }) => kind === 'sentence');
  const tokens = new Set(sentences.flatMap(({ gloss }) => gloss.split(' ')));
  const asked = groups
    .filter((group) => group.some((gloss) => tokens.has(`${gloss}?`)))
    .map((group) => group.map((gloss) => `${gloss}?`));
  const signs = new Set([...tokens].map(getPlainSign));
  return [...groups, ...asked]
    .map((group) => group.filter((token) => signs.has(getPlainSign(token))))
    .filter((group) => group.length > 1);
}
