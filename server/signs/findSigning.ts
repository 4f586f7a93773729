import type { ConversationStepRecord, VideoId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getClipName } from '@/state/content/getClipName';
import { getLU, getLUFromVideoId, getLUsAsArr } from '@/state/content/languageUnits';
import { readEarlierClips } from './earlierClips';
import { type Signer, signers } from './pictures/drawSigner';

/** What somebody signs. Its English text tells what the face means. */
export type Turn = { signer: Signer; gloss: string; english?: string };

const earlierClips = readEarlierClips();
/** By the names that they have in all versions. */
let clipsOfToday: Map<string, VideoId> | undefined;

function getClipsOfToday(): Map<string, VideoId> {
  const ids = () => getLUsAsArr().flatMap((lu) => lu.getVideoIds());
  clipsOfToday ??= new Map(ids().map((id) => [getClipName(id), id]));
  return clipsOfToday;
}

/** What the course says that a sign video shows, or an earlier course said. All versions of a clip are drawn as of today. */
export function findSign(videoId: VideoId): Turn | null {
  const signer = signers[getSignerNumber(videoId)]!;
  const name = getClipName(videoId);
  const clip = getClipsOfToday().get(name);
  const lu = clip && getLUFromVideoId(clip);
  if (lu) return { signer, gloss: lu.getGloss(clip)!, english: lu.getTranslation() };
  const [gloss, english] = earlierClips.get(name)?.split(' = ') ?? [];
  return gloss && english ? { signer, gloss, english } : null;
}

/** The turns of the conversation that a video shows as a whole, between two signers. */
export function findConversation(videoId: VideoId): Turn[] | null {
  const name = getClipName(videoId);
  const lesson = Object.values(getContentData().lessons).find(
    (record) => 'fullConvoId' in record && getClipName(record.fullConvoId ?? '') === name,
  );
  if (!lesson || !('convoFlow' in lesson)) {
    const turns = earlierClips.get(name)?.split(' ').map(findSign);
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
