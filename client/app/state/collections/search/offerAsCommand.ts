const DELAY_MS = 500;

let latestQuery = '';
let timer: ReturnType<typeof setTimeout>;

/** What stands in the search field, for those who wait a moment before they act on it. */
export const getLatestQuery = () => latestQuery;

/** Developers type commands here. What somebody else has written is none, and neither is a half-typed one. */
export function offerAsCommand(query: string, isTyped: boolean): void {
  latestQuery = query;
  clearTimeout(timer);
  if (!query || !isTyped) return;
  timer = setTimeout(() => globalThis.doExtraStuffForDictionary?.(query), DELAY_MS);
}
