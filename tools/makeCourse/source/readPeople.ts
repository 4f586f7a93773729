import type { Speaker } from '../ClipNames';
import { type CourseFile, splitChoices } from './readCourseFile';
import type { Complain } from './SignBook';

/** Who signs for them, by the names that stand in dialogues. */
export type People = Map<string, Speaker>;

const partners = ['Amina', 'Omar', 'Tom'] as const;

export function readPeople({ sections }: CourseFile, complain: Complain): People {
  const people: People = new Map();
  for (const { id, lines, place } of sections) {
    const speaker = partners.find((name) => name === id);
    if (!speaker) complain(place, `"${id}" is not drawn. Choose one of ${partners.join(', ')}.`);
    else for (const line of lines) for (const name of splitChoices(line.read())) people.set(name, speaker);
  }
  return people;
}
