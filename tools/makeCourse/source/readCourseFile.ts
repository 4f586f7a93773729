import type { Complain } from './SignBook';

/** A line of the source. Readers call `read()` on lines that they understand. Unread lines are reported as faults. */
export class Line {
  /** The lines that are indented below this one. */
  readonly lines: Line[] = [];
  private isRead = false;

  constructor(
    readonly text: string,
    /** File and line for messages: "modules/01-Welcome.md:12". */
    readonly place: string,
  ) {}

  read(): string {
    this.isRead = true;
    return this.text;
  }

  getUnread(): Line[] {
    return this.isRead ? this.lines.flatMap((line) => line.getUnread()) : [this];
  }
}

/** A heading with the lines below it: "## CONVO_1: Emma or Mia?" or "## NORMAL_Alphabet_1 (alphabet)". */
export class Section {
  readonly lines: Line[] = [];
  /** Lines such as "icon: Bag", by the word before the colon. */
  readonly facts = new Map<string, Line>();

  constructor(
    readonly id: string,
    readonly title: string | undefined,
    /** The word in parentheses. */
    readonly kind: string | undefined,
    readonly place: string,
  ) {}

  readFact(name: string): string | undefined {
    return this.facts.get(name)?.read();
  }

  getUnread(): Line[] {
    const facts = [...this.facts].flatMap(([name, fact]) =>
      fact.getUnread().map(({ text, place }) => new Line(`${name}: ${text}`, place)),
    );
    return [...facts, ...this.lines.flatMap((line) => line.getUnread())];
  }
}

export interface CourseFile {
  heading: Section;
  sections: Section[];
}

/** Reads a file of the course's source. `client/app/content/README.md` describes the format. */
export function readCourseFile(name: string, text: string, complain: Complain): CourseFile {
  const sections: Section[] = [];
  let openLines: { indent: number; lines: Line[] }[] = [];
  for (const [index, row] of straighten(text).split('\n').entries()) {
    const place = `${name}:${index + 1}`;
    // Lines that start with ">" are comments of the authors
    if (!row.trim() || row.trimStart().startsWith('>')) continue;
    const section = sections.at(-1);
    if (row.startsWith('#')) {
      sections.push(readHeading(row, place, complain));
      openLines = [{ indent: -1, lines: sections.at(-1)!.lines }];
    } else if (!section) {
      complain(place, 'The file has to begin with a heading.');
    } else if (row.trimStart().startsWith('- ')) {
      const indent = row.indexOf('-');
      const line = new Line(row.trim().slice(2).trim(), place);
      while (openLines.at(-1)!.indent >= indent) openLines.pop();
      openLines.at(-1)!.lines.push(line);
      openLines.push({ indent, lines: line.lines });
    } else {
      const [key, value] = splitAt(row, ':');
      if (!value) complain(place, 'Lines begin with "- ", or have the form "icon: Bag".');
      else section.facts.set(key, new Line(value, place));
    }
  }
  const [heading, ...rest] = sections;
  if (heading) return { heading, sections: rest };
  complain(`${name}:1`, 'The file has no heading.');
  return { heading: new Section('', undefined, undefined, `${name}:1`), sections: [] };
}

/** Replaces special quotes, dashes and spaces by plain ones, because texts are keys of learners' progress. */
function straighten(text: string): string {
  return text
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/\u00a0/g, ' ')
    .replace(/\t/g, '  ')
    .replace(/\r\n/g, '\n');
}

function readHeading(row: string, place: string, complain: Complain): Section {
  const match = row.match(/^#+ ([^\s:]+)(?:: (.*?))?(?: \(([a-z, ]+)\))?$/);
  if (!match)
    complain(
      place,
      'A heading has a name without spaces: "## NORMAL_My_pets", or "## CONVO_1: Emma or Mia?".',
    );
  const [, id = '', title, kind] = match ?? [];
  return new Section(id, title, kind, place);
}

/** Returns the trimmed texts before and after the first separator. Without a separator, the second is missing. */
export function splitAt(text: string, separator: string): [string, string?] {
  const at = text.indexOf(separator);
  if (at < 0) return [text.trim()];
  return [text.slice(0, at).trim(), text.slice(at + separator.length).trim()];
}

/** Returns the parts of "Deaf | Hearing". */
export function splitChoices(text: string): string[] {
  return text.split(' | ').map((choice) => choice.trim());
}
