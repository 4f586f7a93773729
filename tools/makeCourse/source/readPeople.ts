import type { Speaker } from '../ClipNames';
import { type CourseFile, splitChoices } from './readCourseFile';
import type { Complain } from './SignBook';

/** The signer of each person in dialogues, by name. */
export type People = Map<string, Speaker>;

const drawn = ['Amina', 'Omar', 'Tom'] as const;

export function readPeople({ sections }: CourseFile, complain: Complain): People {
  const people: People = new Map();
  for (const { id, lines, place } of sections) {
    const speaker = findDrawn(id, place, complain);
    if (speaker)
      for (const line of lines) for (const name of splitChoices(line.read())) people.set(name, speaker);
  }
  return people;
}

export function findDrawn(name: string, place: string, complain: Complain): Speaker | undefined {
  const speaker = drawn.find((one) => one === name);
  if (!speaker) complain(place, `"${name}" is not drawn. Choose one of ${drawn.join(', ')}.`);
  return speaker;
}
