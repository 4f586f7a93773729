import { readFile } from 'node:fs/promises';
import { drawIllustration, findIllustration } from './drawIllustration';
import type { Signer } from './drawSigner';
import { findConversation, findSign, type Turn } from './findSigning';
import { getBrows } from './getBrows';
import { joinClips } from './joinClips';
import { makeClip, makeStill } from './makeClip';
import { hasSpelledWord, spell } from './spell';

/** A file that can be made. */
export type Drawing = {
  ending: '.mp4' | '.jpg' | '.png';
  /** Everything that decides what the file looks like. */
  shows: unknown;
  /** `keep` gives the file of another drawing that this one needs. */
  make: (keep: (part: Drawing) => Promise<string>) => Promise<Uint8Array>;
};

/** What stands at an address of the bucket. */
export function findDrawing(address: string, lettersPerSecond: number): Drawing | null {
  const clip = (turn: Turn): Drawing => {
    const scene = {
      signer: getNotingSigner(turn),
      stops: spell(turn.gloss, lettersPerSecond),
      brows: getBrows(turn.gloss),
    };
    return { ending: '.mp4', shows: scene, make: () => makeClip(scene) };
  };
  const [, kind, id] =
    address.match(/^signs\d*\/medium-size\/(jpg-images|mp4-videos|mp4-images)\/(.+)\.(?:jpg|mp4)$/) ?? [];
  const sign = id && findSign(id);
  if (sign) return kind === 'jpg-images' ? still(sign) : clip(sign);
  const [, conversationId] = address.match(/^full-conversations\/(.+)\.mp4$/) ?? [];
  const turns = conversationId && findConversation(conversationId);
  if (turns) return join(turns.map(clip));
  const [, conceptId] = address.match(/^lu-illustrations\/png-images\/(.+)\.png$/) ?? [];
  const illustration = conceptId && findIllustration(conceptId);
  if (illustration)
    return { ending: '.png', shows: illustration, make: () => drawIllustration(illustration) };
  return null;
}

/** Nobody shall take the letters of a word for its sign. */
function getNotingSigner({ signer, gloss }: Turn): Signer {
  return hasSpelledWord(gloss) ? { ...signer, note: 'Spelled, not signed' } : signer;
}

function still(turn: Turn): Drawing {
  const signer = getNotingSigner(turn);
  const { hand } = spell(turn.gloss, 1)[0]!;
  return { ending: '.jpg', shows: [signer, hand], make: () => makeStill(signer, hand) };
}

/** Most turns of a conversation are there already when somebody wants to see the whole of it. */
function join(clips: Drawing[]): Drawing {
  return {
    ending: '.mp4',
    shows: clips.map(({ shows }) => shows),
    make: async (keep) => {
      const files: Buffer[] = [];
      for (const clip of clips) files.push(await readFile(await keep(clip)));
      return joinClips(files);
    },
  };
}
