import type { CourseSource } from '../makeTables';
import { askGit } from './askGit';
import { contentFolder, readFiles } from './readCourse';

/** The course as it was committed last. Nothing where the code came without its history. */
export function readCommittedSource(): CourseSource | null {
  const folder = `HEAD:${contentFolder}`;
  const names = askGit(['ls-tree', '-r', '--name-only', folder])
    ?.split('\n')
    .filter((name) => name.endsWith('.md'));
  if (!names) return null;
  // One call for all files. Each is announced by a line with its name
  const mark = '===== ';
  const wanted = names.map((name) => `${folder}/${name} ${name}`).join('\n');
  const output = askGit(['cat-file', `--batch=${mark}%(rest)`], wanted) ?? '';
  const texts = new Map(
    output.split(mark).map((part) => {
      const end = part.indexOf('\n');
      return [part.slice(0, end), part.slice(end + 1)];
    }),
  );
  const modules = names.flatMap((name) => name.match(/^modules\/(.+)/)?.[1] ?? []);
  return readFiles(modules, (name) => texts.get(name) ?? '');
}
