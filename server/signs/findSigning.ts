import type { ConversationStepRecord, VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getLU, getLUFromVideoId } from '@/state/content/languageUnits';
import { readEarlierClips } from './earlierClips';
import { type Signer, signers } from './pictures/drawSigner';

/** What somebody signs. Its English text tells what the face means. */
export type Turn = { signer: Signer; gloss: string; english?: string };

const earlierClips = readEarlierClips();

/** What the course says that a sign video shows, or an earlier course said. */
export function findSign(videoId: VideoId): Turn | null {
  const signer = signers[getSignerNumber(videoId)]!;
  const lu = getLUFromVideoId(videoId);
  const gloss = lu?.getGloss(videoId);
  if (gloss) return { signer, gloss, english: lu!.getTranslation() };
  const [earlierGloss, english] = earlierClips.get(videoId)?.split(' = ') ?? [];
  return earlierGloss && english ? { signer, gloss: earlierGloss, english } : null;
}

/** The turns of the conversation that a video shows as a whole, between two signers. */
export function findConversation(videoId: VideoId): Turn[] | null {
  const lesson = Object.values(getContentData().lessons).find(
    (record) => 'fullConvoId' in record && record.fullConvoId === videoId,
  );
  if (!lesson || !('convoFlow' in lesson)) {
    const turns = earlierClips.get(videoId)?.split(' ').map(findSign);
    return turns?.filter((turn) => turn !== null) ?? null;
  }
  const first = getSignerNumber(videoId);
  return lesson.convoFlow.flatMap((step) => {
    const number = step.videoId ? getSignerNumber(step.videoId) : first + Number(step.who !== 'USER');
    const signer = signers[number % signers.length]!;
    const lu = getLUOfStep(step);
    const gloss = lu?.getGloss(step.videoId);
    return gloss ? [{ signer, gloss, english: lu!.getTranslation() }] : [];
  });
}

/** Where the learner can choose what to say, the first choice counts. */
function getLUOfStep({ videoId, videoIds, lu, luId, luOptions, luIdsOfOptions }: ConversationStepRecord) {
  const id = videoId ?? videoIds?.[0] ?? lu ?? luId ?? luOptions?.[0] ?? luIdsOfOptions?.[0];
  return id ? getLU(id) : null;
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
