import type { Complain } from './SignBook';

/** What is wrong in the source, each in a sentence with its file and line. */
export class Problems {
  private readonly places = new Map<string, Set<string>>();

  readonly complain: Complain = (place, message) => {
    this.places.set(message, (this.places.get(message) ?? new Set()).add(place));
  };

  /** One mistake can show in many places. It is told once, with all of them. */
  get texts(): string[] {
    return [...this.places].map(([message, [first, ...others]]) => {
      const rest = others.length > 0 ? ` The same: ${others.join(', ')}` : '';
      return `${first}: ${message}${rest}`;
    });
  }
}
