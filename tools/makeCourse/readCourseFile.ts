/** A line of a list in a course file, with the lines that are indented below it. */
export interface Line {
  text: string;
  /** For messages: "01-Welcome.md, line 12". */
  place: string;
  lines: Line[];
}

/** What stands below a heading: "## CONVO_1: Emma or Mia?" or "## NORMAL_Alphabet_1 (alphabet)". */
export interface Section {
  id: string;
  title?: string;
  /** The word in parentheses. */
  kind?: string;
  place: string;
  /** Lines such as "icon: Bag". */
  facts: Record<string, string>;
  lines: Line[];
}

export interface CourseFile {
  heading: Section;
  sections: Section[];
}

/** Reads a file of the course's source. The form is told in `client/app/content/README.md`. */
export function readCourseFile(name: string, text: string): CourseFile {
  const sections: Section[] = [];
  let openLines: { indent: number; lines: Line[] }[] = [];
  for (const [index, row] of text.split('\n').entries()) {
    const place = `${name}, line ${index + 1}`;
    const section = sections.at(-1);
    // Lines with ">" are notes among authors.
    if (!row.trim() || row.startsWith('>')) continue;
    if (row.startsWith('#')) {
      sections.push(readHeading(row, place));
      openLines = [{ indent: -1, lines: sections.at(-1)!.lines }];
    } else if (!section) {
      throw new Error(`${place}: The file has to begin with a heading.`);
    } else if (row.trimStart().startsWith('- ')) {
      const indent = row.indexOf('-');
      const line: Line = { text: row.trim().slice(2).trim(), place, lines: [] };
      while (openLines.at(-1)!.indent >= indent) openLines.pop();
      openLines.at(-1)!.lines.push(line);
      openLines.push({ indent, lines: line.lines });
    } else {
      const [key, value] = splitAt(row, ':');
      if (!value) throw new Error(`${place}: Lines begin with "- ", or have the form "icon: Bag".`);
      section.facts[key] = value;
    }
  }
  const [heading, ...rest] = sections;
  if (!heading) throw new Error(`${name} is empty.`);
  return { heading, sections: rest };
}

function readHeading(row: string, place: string): Section {
  const match = row.match(/^#+ ([^\s:]+)(?:: (.*?))?(?: \(([a-z ]+)\))?$/);
  if (!match) throw new Error(`${place}: A heading has the form "## CONVO_1: Emma or Mia?".`);
  return { id: match[1]!, title: match[2], kind: match[3], place, facts: {}, lines: [] };
}

/** The texts before and after the first separator, trimmed. The second is missing where there is no separator. */
export function splitAt(text: string, separator: string): [string, string?] {
  const at = text.indexOf(separator);
  if (at < 0) return [text.trim()];
  return [text.slice(0, at).trim(), text.slice(at + separator.length).trim()];
}

/** "Deaf | Hearing" */
export function splitChoices(text: string): string[] {
  return text.split(' | ').map((choice) => choice.trim());
}
