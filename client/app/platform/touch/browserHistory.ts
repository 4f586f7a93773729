/** The browser's address and its back and forward buttons. */
export interface BrowserHistory {
  /** The path with its query: "/browse?searchStr=dog". */
  getPath(): string;
  getHost(): string;
  /** What `push` or `replace` left with the entry that is shown now. Comes from outside: check it. */
  getEntry(): unknown;
  push(path: string, entry: unknown): void;
  replace(path: string, entry: unknown): void;
  /** Steps forward, or back when negative. Ends later, with a call of the listener. */
  go(steps: number): void;
  /** Another entry was reached: by `go`, or by a button of the browser. */
  onMove(listener: () => void): void;
}

/** There is none on a phone. */
export const browserHistory: BrowserHistory | null = null;
