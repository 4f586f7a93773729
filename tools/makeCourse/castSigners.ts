import type {
  ContentTables,
  LuId,
  SourceId,
  SourceVidCategories,
  VideoId,
} from '@/state/content/data/contentRecords';
import type { Speaker } from './ClipNames';
import { hashText } from './seededOrder';

/** Drawn people, until real ones are filmed. */
const signers = ['Ella-drawn', 'Omar-drawn', 'Amina-drawn', 'Tom-drawn'];
const signersOfDialogues: Partial<Record<Speaker, number>> = { learner: 0, Omar: 1, Amina: 2, Tom: 3 };

/**
 * Who signs in which recording. In every dialogue, the learner is one signer and the other person is another, and a story
 * has one teller; other clips are shared out among all.
 */
export function castSigners(
  { LUs, conversationLessons }: ContentTables,
  speakers: Map<LuId, Speaker>,
): SourceVidCategories {
  const cast = new Map<SourceId, number>();
  const give = (videoId: VideoId | undefined, signer: number) =>
    videoId && cast.set(videoId.slice(0, videoId.indexOf('[')), signer);

  for (const { videoId } of Object.values(LUs)) give(videoId, hashText(videoId ?? '') % signers.length);
  for (const { fullConvoId } of Object.values(conversationLessons))
    give(fullConvoId, signersOfDialogues.learner!);
  for (const [luId, speaker] of speakers) give(LUs[luId]!.videoId, signersOfDialogues[speaker]!);
  const recordings = [...cast.keys()].sort();
  return Object.fromEntries(
    signers.map((name, signer) => [name, recordings.filter((id) => cast.get(id) === signer)]),
  );
}
