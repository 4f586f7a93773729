import type { Complain } from './SignBook';

/** What is wrong in the source, each in a sentence with its file and line. */
export class Problems {
  readonly texts = new Set<string>();

  readonly complain: Complain = (place, message) => {
    this.texts.add(`${place}: ${message}`);
  };
}
