import type { SourceVidCategories } from '@/state/content/data/contentRecords';
import { getRecording, recordings, type Speaker } from './ClipNames';

/** Drawn signers, until there are filmed ones. */
const signers = ['Ella-drawn', 'Omar-drawn', 'Amina-drawn', 'Tom-drawn'];
const signersOfDialogues: Partial<Record<Speaker, number>> = { learner: 0, Omar: 1, Amina: 2, Tom: 3 };

/**
 * Assigns a signer to each recording. The learner and the other person of a dialogue are always different signers,
 * and a story has one signer. The other recordings are distributed among all. Don't change the result: it would
 * change the signer of existing clips.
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
