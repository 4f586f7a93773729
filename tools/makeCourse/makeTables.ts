import type {
  ContentTables,
  GlossToken,
  LessonId,
  ModuleTableRecord,
} from '@/state/content/data/contentRecords';
import { getAlikeTest } from '@/state/content/getAlikeTest';
import { getPlainSign } from '@/state/content/glossRules';
import { ClipNames } from './ClipNames';
import { castSigners } from './castSigners';
import { checkTeachingOrder, type LessonUse } from './checkTeachingOrder';
import { checkTwins } from './checkTwins';
import { makeLuTable } from './makeLuTable';
import { makeTaskMaterial } from './makeTaskMaterial';
import { readCollections, readGroups } from './readCollections';
import { makeConversation } from './readConversation';
import type { CourseFile } from './readCourseFile';
import { readLessons } from './readLessons';
import { SignBook } from './SignBook';

/** The frame of every clip: air above the head is cut, the hands keep their room. */
const DEFAULT_FRAMING = { a: 3, b: 7, c: 75, d: 3 };
/** They stand in the middle of the picture. */
const FRAMING_OF_DRAWN_SIGNERS = { d: 0 };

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
  tables.alike = readGroups(alikeFile.heading.lines, book);
  book.checkNames();
  checkTwins(book, collections['Time']?.lus ?? [], complain);
  checkTeachingOrder(uses, book, complain);
  if (problems.size) return { tables, problems: [...problems] };

  const clips = new ClipNames();
  tables.modules = Object.fromEntries(moduleFiles.map((file) => [file.heading.id, getModule(file)]));
  tables.LUs = makeLuTable(book, clips);
  for (const conversation of conversations) {
    const { id } = conversation.section;
    const met = getSignsBefore(id, uses, book);
    tables.conversationLessons[id] = makeConversation(conversation, clips.get(id), tables.LUs, book, met);
  }
  tables.generatedTaskMaterial = makeTaskMaterial(tables.normalLessons, {
    book,
    groups,
    areAlike: getAlikeTest(tables.alike),
  });
  tables.collections = collections;
  tables.glossAlts = makeGlossAlts(groups, book);
  tables.sourceVidCategories = castSigners(tables);
  for (const signer of Object.keys(tables.sourceVidCategories)) {
    tables.videoIdSizings[signer] = FRAMING_OF_DRAWN_SIGNERS;
  }
  return { tables, problems: [] };
}

/** The glosses that the lessons before this one have taught. */
function getSignsBefore(lessonId: LessonId, uses: LessonUse[], book: SignBook): Set<GlossToken> {
  const position = uses.findIndex(({ id }) => id === lessonId);
  const taught = uses.slice(0, position).flatMap((lesson) => lesson.taught);
  return new Set(taught.map((luId) => book.get(luId)!.gloss));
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
    alike: [],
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
