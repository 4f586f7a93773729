import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type CourseSource, type MadeCourse, makeTables } from '../makeTables';
import { Problems } from './Problems';
import { readCourseFile } from './readCourseFile';
import type { Complain } from './SignBook';

export const contentFolder = 'client/app/content';

/** Reads the source of the course and builds its tables. */
export function readCourse(): MadeCourse & { problems: string[] } {
  const problems = new Problems();
  const source = readSource(problems.complain);
  const unreadable = problems.texts;
  const course = makeTables(source, problems);
  // Unreadable lines first: they cause many of the other faults
  return { ...course, problems: unreadable.length > 0 ? unreadable : problems.texts };
}

/** Reads the source files. Without `complain`, faults are ignored. */
export function readSource(complain: Complain = () => {}): CourseSource {
  const read = (name: string) =>
    readCourseFile(name, readFileSync(join(contentFolder, name), 'utf8'), complain);
  return {
    modules: readdirSync(join(contentFolder, 'modules'))
      .sort()
      .map((name) => read(`modules/${name}`)),
    collections: read('collections.md'),
    alike: read('alike.md'),
    otherWords: read('otherWords.md'),
    pictures: read('pictures.md'),
    people: read('people.md'),
  };
}
