import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeTables } from './makeTables';
import { readCourseFile } from './readCourseFile';

export const contentFolder = 'client/app/content';

/** Reads the whole source of the course and makes its tables. */
export function readCourse(): ReturnType<typeof makeTables> {
  const readFile = (name: string) => readCourseFile(name, readFileSync(join(contentFolder, name), 'utf8'));
  const moduleNames = readdirSync(join(contentFolder, 'modules')).sort();
  return makeTables(
    moduleNames.map((name) => readFile(`modules/${name}`)),
    readFile('collections.md'),
    readFile('alike.md'),
  );
}
