import type { ContentTables, VideoId } from '@/state/content/data/contentRecords';
import { getKind } from './source/SignBook';

/**
 * What the course no longer teaches has nevertheless been learned, and stands in collections that learners have made. There
 * it stays, and nowhere else.
 */
export function keepDroppedSigns({ LUs, oldLuIds }: ContentTables, earlierClips: Map<VideoId, string>): void {
  for (const [videoId, shown] of earlierClips) {
    const [gloss, english] = shown.split(' = ') as [string, string?];
    const isStory = gloss.includes('. ');
    if (!english || isStory || LUs[english] || oldLuIds[english]) continue;
    const kind = getKind(gloss) === 'sentence' ? { isSentence: true } : { isWord: true };
    LUs[english] = { videoId, gloss, ...kind, useTag: "Don't use" };
  }
}
