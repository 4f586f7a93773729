import type { Complain } from './SignBook';

/** Collects faults of the source, as sentences with file and line. */
export class Problems {
  private readonly places = new Map<string, Set<string>>();

  readonly complain: Complain = (place, message) => {
    this.places.set(message, (this.places.get(message) ?? new Set()).add(place));
  };

  /** Returns one text per fault. A fault in several places is listed once, with all places. */
  get texts(): string[] {
    return [...this.places].map(([message, [first, ...others]]) => {
      const rest = others.length > 0 ? ` The same: ${others.join(', ')}` : '';
      return `${first}: ${message}${rest}`;
    });
  }
}
