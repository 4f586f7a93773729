import type {
  ContentData,
  ContentTables,
  LessonId,
  LuId,
  TaskMaterialTable,
  VideoId,
} from '@/state/content/data/contentRecords';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { buildSignTable, type LuTable } from '@/state/content/languageUnits';

export interface Problem {
  table: keyof ContentTables;
  key: string;
  /** The key in the table, with what lies deeper in it. */
  entry: string;
  /** What is wrong, as a sentence that goes on from the entry. */
  text: string;
}

export type Complain = (text: string) => void;

/** The whole course as its checks see it, and what they found. */
export class CourseBook {
  readonly problems: Problem[] = [];
  readonly content: ContentData;
  readonly signs: LuTable;
  readonly material: TaskMaterialTable;
  /** Which units a video shows. More than one is a mistake. */
  readonly ownersByVideoId = new Map<VideoId, LuId[]>();

  constructor(readonly tables: ContentTables) {
    this.content = joinContentTables(structuredClone(tables));
    this.material = this.content.tasksAndInfoScreens;
    const faults: string[] = [];
    this.signs = buildSignTable(this.content, faults);
    for (const fault of faults) {
      const id = fault.slice(0, fault.indexOf(': '));
      this.at('LUs', id)(`can't be read: ${fault.slice(id.length + 2)}.`);
    }
    for (const lu of Object.values(this.signs)) {
      for (const videoId of lu.getVideoIds()) {
        this.ownersByVideoId.set(videoId, [...(this.ownersByVideoId.get(videoId) ?? []), lu.id]);
      }
    }
  }

  /** Gives a function that notes what is wrong at one place. */
  at(table: keyof ContentTables, key: string, ...path: (string | number)[]): Complain {
    return (text) => this.problems.push({ table, key, entry: [key, ...path].join(', '), text });
  }

  /** The unit of an id, or of a video id where those are allowed. */
  find(id: LuId | VideoId): LanguageUnit | undefined {
    if (typeof id !== 'string') return undefined;
    return this.signs[id] ?? this.signs[this.ownersByVideoId.get(id)?.[0] ?? ''];
  }

  /** The same, and a complaint about one that does not exist. */
  need(id: LuId | VideoId, complain: Complain, what = 'names'): LanguageUnit | undefined {
    const lu = this.find(id);
    if (!lu) complain(`${what} "${id}", which does not exist.`);
    return lu;
  }

  /** What is taught in a lesson, and the phrases and sentences that use it. */
  getLuIdsOfLesson(lessonId: LessonId): LuId[] {
    const lesson = Object.hasOwn(this.tables.normalLessons, lessonId) && this.tables.normalLessons[lessonId];
    return lesson ? lesson.luIds.flat() : [];
  }
}
