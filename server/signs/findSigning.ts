import type { ConversationStepRecord, VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getLU, getLUFromVideoId } from '@/state/content/languageUnits';
import { type Signer, signers } from './pictures/drawSigner';

/** What somebody signs. */
export type Turn = { signer: Signer; gloss: string };

/** What the course says that a sign video shows. */
export function findSign(videoId: VideoId): Turn | null {
  const gloss = getLUFromVideoId(videoId)?.getGloss(videoId);
  return gloss ? { signer: signers[getSignerNumber(videoId)]!, gloss } : null;
}

/** The turns of the conversation that a video shows as a whole, between two signers. */
export function findConversation(videoId: VideoId): Turn[] | null {
  const lesson = Object.values(getContentData().lessons).find(
    (record) => 'fullConvoId' in record && record.fullConvoId === videoId,
  );
  if (!lesson || !('convoFlow' in lesson)) return null;
  const first = getSignerNumber(videoId);
  const turns = lesson.convoFlow.map((step) => ({
    signer: signers[(first + Number(step.who !== 'USER')) % signers.length]!,
    gloss: getGlossOfStep(step),
  }));
  return turns.filter((turn): turn is Turn => !!turn.gloss);
}

/** Where the learner can choose what to say, the first choice counts. */
function getGlossOfStep({ videoId, videoIds, lu, luId, luOptions, luIdsOfOptions }: ConversationStepRecord) {
  const id = videoId ?? videoIds?.[0] ?? lu ?? luId ?? luOptions?.[0] ?? luIdsOfOptions?.[0];
  return id && getLU(id)?.getGloss(videoId);
}

/** The course's recordings are grouped by signer and look. Each group gets a signer of its own, as far as they go. */
function getSignerNumber(videoId: VideoId): number {
  const recording = videoId.split('[')[0]!;
  const looks = Object.values(getContentData().sourceVidCategories ?? {});
  return (
    Math.max(
      0,
      looks.findLastIndex((recordings) => recordings.includes(recording)),
    ) % signers.length
  );
}
