/** The browser's URL and history. */
export interface BrowserHistory {
  /** The path with its query: "/browse?searchStr=dog". */
  getPath(): string;
  getHost(): string;
  /** The state stored by `push` or `replace` with the current entry. Unchecked input: validate it. */
  getEntry(): unknown;
  push(path: string, entry: unknown): void;
  replace(path: string, entry: unknown): void;
  /** Moves forward, or back if negative. Asynchronous: calls the `onMove` listener when done. */
  go(steps: number): void;
  /** Calls the listener after `go`, or after the browser's back or forward button. */
  onMove(listener: () => void): void;
}

/** Null on phones. */
export const browserHistory: BrowserHistory | null = null;
