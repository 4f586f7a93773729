import type { VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';

/** Recordings of one signer in one outfit. */
type Category = string;

let categoryBySourceVideo: Record<string, Category> | undefined;

/** Returns the categories by recording id. Built once, from the current course. */
export function getCategoryBySourceVidObj(): Record<string, Category> {
  if (categoryBySourceVideo) return categoryBySourceVideo;
  // Without a prototype, so that ids like "constructor" aren't found
  categoryBySourceVideo = Object.create(null) as Record<string, Category>;
  for (const [category, sourceVideos] of Object.entries(getContentData().sourceVidCategories ?? {})) {
    if (!Array.isArray(sourceVideos)) throw new Error('6763b4ab41');
    for (const sourceVideo of sourceVideos) categoryBySourceVideo[sourceVideo] = category;
  }
  return categoryBySourceVideo;
}

export function getSourceVidCategory(sourceVideo: string): Category | undefined {
  return getCategoryBySourceVidObj()[sourceVideo];
}

/** Returns the category of the recording from which a sign video was cut. */
export function getVideoIdCategory(videoId: VideoId, mayBeMissing?: boolean): Category | undefined {
  if (!getContentData().sourceVidCategories) return undefined;
  if (!videoId) throw new Error('bbc2ca631d');
  const sourceVideo = videoId.split('[')[0]!;
  const category = getSourceVidCategory(sourceVideo);
  if (!category && !mayBeMissing) throw new Error(`!getSourceVidCategory(sourceVid) ${sourceVideo}`);
  return category;
}
