import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = 'client/app/content';

interface Line {
  text: string;
  place: string;
}

let lines: Line[] | undefined;

/** Where the course's author wrote an entry: "modules/01-Welcome.md:16". */
export function findInSource(key: string): string | undefined {
  lines ??= readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.md'))
    .sort()
    .flatMap(readLines);
  return lines.find(({ text }) => isAbout(text, key) || isAbout(text.replace(/^[^:]+: /, ''), key))?.place;
}

/** What follows an entry in its line: its title, its gloss, its other translations or what kind it is. */
function isAbout(text: string, key: string): boolean {
  return text === key || (text.startsWith(key) && /^ ?[:=(/]/.test(text.slice(key.length)));
}

/** Without the marks of headings and lists. */
function readLines(file: string): Line[] {
  const texts = readFileSync(join(folder, file), 'utf8').split('\n');
  return texts.map((line, index) => ({ text: line.replace(/^[\s#-]+/, ''), place: `${file}:${index + 1}` }));
}
