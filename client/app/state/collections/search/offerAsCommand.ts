const DELAY_MS = 500;

let latestQuery = '';
let timer: ReturnType<typeof setTimeout>;

/** Returns the latest query, for code that acts after a delay. */
export const getLatestQuery = () => latestQuery;

/** Runs developer commands typed into the search, once typing pauses. Ignores text from links. */
export function offerAsCommand(query: string, isTyped: boolean): void {
  latestQuery = query;
  clearTimeout(timer);
  if (!query || !isTyped) return;
  timer = setTimeout(() => globalThis.doExtraStuffForDictionary?.(query), DELAY_MS);
}
