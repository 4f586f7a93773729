import { doSearchChunk } from '@/state/collections/search/searchSets';

const START_AFTER_MS = 500;
const CHUNK_MS = 50;
const PAUSE_MS = 16;

/** Files the signs under their first letters while a search field is on screen. Gives what ends it. */
export function startPreCache(reportLabel: string): () => void {
  let timer = setTimeout(runChunk, START_AFTER_MS);
  let isOver = false;
  async function runChunk(): Promise<void> {
    try {
      const { done } = await doSearchChunk({ chunkMs: CHUNK_MS });
      if (!done && !isOver) timer = setTimeout(runChunk, PAUSE_MS);
    } catch (error) {
      report(reportLabel, error);
    }
  }
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
