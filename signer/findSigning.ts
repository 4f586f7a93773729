import type { VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { getVideoIdCategory } from '@/state/signs/getVideoIdCategory';
import { type Signer, signers } from './pictures/drawSigner';

/** A gloss and its signer. The English text helps to choose the face. */
export type Turn = { signer: Signer; gloss: string; english?: string };

/** Returns what a sign video shows, as the course describes it. */
export function findSign(videoId: VideoId): Turn | null {
  const lu = getLUFromVideoId(videoId);
  return lu
    ? { signer: getSigner(videoId), gloss: lu.getGloss(videoId)!, english: lu.getTranslation() }
    : null;
}

/** Returns the signer to whom `castSigners` has assigned a recording. */
function getSigner(videoId: VideoId): Signer {
  const casts = Object.keys(getContentData().sourceVidCategories!);
  return signers[casts.indexOf(getVideoIdCategory(videoId, true)!)] ?? signers[0]!;
}
