import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type MadeCourse, makeTables } from '../makeTables';
import { Problems } from './Problems';
import { readCourseFile } from './readCourseFile';

export const contentFolder = 'client/app/content';

/** Reads the whole source of the course and makes its tables. */
export function readCourse(): MadeCourse & { problems: string[] } {
  const problems = new Problems();
  const readFile = (name: string) =>
    readCourseFile(name, readFileSync(join(contentFolder, name), 'utf8'), problems.complain);
  const moduleNames = readdirSync(join(contentFolder, 'modules')).sort();
  const source = {
    modules: moduleNames.map((name) => readFile(`modules/${name}`)),
    collections: readFile('collections.md'),
    alike: readFile('alike.md'),
    pictures: readFile('pictures.md'),
    people: readFile('people.md'),
  };
  return { ...makeTables(source, problems), problems: [...problems.texts] };
}
