import type { VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getLUFromVideoId } from '@/state/content/languageUnits';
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

/** The turns of the conversation that a video shows as a whole. */
export function findConversation(videoId: VideoId): Turn[] | null {
  const lesson = Object.values(getContentData().lessons).find(
    (record) => 'fullConvoId' in record && record.fullConvoId === videoId,
  );
  if (!lesson || !('convoFlow' in lesson)) return null;
  return lesson.convoFlow.flatMap((turn) => findSign(turn.videoId!) ?? []);
}

/** Each signer has recordings of their own, as `castSigners` has shared them out. */
function getSigner(videoId: VideoId): Signer {
  const [recording] = videoId.split('[');
  const casts = Object.values(getContentData().sourceVidCategories!);
  return signers[casts.findIndex((recordings) => recordings.includes(recording!))] ?? signers[0]!;
}
