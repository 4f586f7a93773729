import type { VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { getVideoIdCategory } from '@/state/signs/getVideoIdCategory';
import { type Signer, signers } from './pictures/drawSigner';

/** What somebody signs. Its English text tells what the face means. */
export type Turn = { signer: Signer; gloss: string; english?: string };

/** What the course says that a sign video shows. */
export function findSign(videoId: VideoId): Turn | null {
  const lu = getLUFromVideoId(videoId);
  return lu
    ? { signer: getSigner(videoId), gloss: lu.getGloss(videoId)!, english: lu.getTranslation() }
    : null;
}

/** Each signer has recordings of their own, as `castSigners` has shared them out. */
function getSigner(videoId: VideoId): Signer {
  const casts = Object.keys(getContentData().sourceVidCategories!);
  return signers[casts.indexOf(getVideoIdCategory(videoId, true)!)] ?? signers[0]!;
}
