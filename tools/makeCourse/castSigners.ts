import type { SourceVidCategories } from '@/state/content/data/contentRecords';
import { getRecording, recordings, type Speaker } from './ClipNames';

/** Drawn people, until real ones are filmed. */
const signers = ['Ella-drawn', 'Omar-drawn', 'Amina-drawn', 'Tom-drawn'];
const signersOfDialogues: Partial<Record<Speaker, number>> = { learner: 0, Omar: 1, Amina: 2, Tom: 3 };

/**
 * Who signs in which recording. In every dialogue, the learner is one signer and the other person is another, and a story
 * has one teller; other clips are shared out among all. It never changes, so that a clip stays with its signer.
 */
export function castSigners(): SourceVidCategories {
  const cast: string[][] = signers.map(() => []);
  for (const [speaker, { first, count }] of Object.entries(recordings)) {
    for (let number = first; number < first + count; number++) {
      const signer = signersOfDialogues[speaker as Speaker] ?? number % signers.length;
      cast[signer]!.push(getRecording(number));
    }
  }
  return Object.fromEntries(signers.map((name, signer) => [name, cast[signer]!]));
}
