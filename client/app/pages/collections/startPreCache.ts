import { doSearchChunk } from '@/state/collections/search/searchSets';

const START_AFTER_MS = 500;
const CHUNK_MS = 50;
const PAUSE_MS = 16;

/** Builds the search index in the background. Returns a function that stops it. */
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
