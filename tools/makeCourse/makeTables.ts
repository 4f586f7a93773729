import type { ContentTables, GlossToken, ModuleTableRecord } from '@/state/content/contentRecords';
import { ClipNames } from './ClipNames';
import { checkTeachingOrder } from './checkTeachingOrder';
import { getAlikeTest } from './getAlikeTest';
import { makeLuTable } from './makeLuTable';
import { makeTaskMaterial } from './makeTaskMaterial';
import { readCollections, readGroups } from './readCollections';
import { makeConversation } from './readConversation';
import type { CourseFile } from './readCourseFile';
import { readLessons } from './readLessons';
import { getPlainSign, SignBook } from './SignBook';

/** The frame of every clip: air above the head is cut, the hands keep their room. */
const DEFAULT_FRAMING = { a: 3, b: 7, c: 75, d: 3 };

/** Makes the app's tables of the course's source. What is wrong in the source is told in plain sentences. */
export function makeTables(
  moduleFiles: CourseFile[],
  collectionFile: CourseFile,
  alikeFile: CourseFile,
): { tables: ContentTables; problems: string[] } {
  const problems = new Set<string>();
  const complain = (place: string, message: string): void => void problems.add(`${place}: ${message}`);
  const book = new SignBook(complain);
  const tables = makeEmptyTables();

  const sections = moduleFiles.flatMap((file) => file.sections);
  const { conversations, uses } = readLessons(sections, tables, book, complain);
  const { collections, groups } = readCollections(collectionFile, book);
  const areAlike = getAlikeTest(readGroups(alikeFile.heading.lines, book));
  book.checkNames();
  checkTeachingOrder(uses, book, complain);
  if (problems.size) return { tables, problems: [...problems] };

  const clips = new ClipNames();
  tables.modules = Object.fromEntries(moduleFiles.map((file) => [file.heading.id, getModule(file)]));
  tables.LUs = makeLuTable(book, clips);
  for (const { section, turns } of conversations) {
    const fullVideo = clips.get(section.id);
    tables.conversationLessons[section.id] = makeConversation(section, turns, fullVideo, tables.LUs, book);
  }
  tables.generatedTaskMaterial = makeTaskMaterial(tables.normalLessons, { book, groups, areAlike });
  tables.collections = collections;
  tables.glossAlts = makeGlossAlts(groups, book);
  tables.sourceVidCategories = clips.getCategories();
  return { tables, problems: [] };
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

function getModule({ heading, sections }: CourseFile): ModuleTableRecord {
  const { icon, version } = heading.facts;
  const lessons = sections.map(({ id }) => id);
  return { title: heading.title ?? '', ...(version && { versionTag: version }), icon, lessons };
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
