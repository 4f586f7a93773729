import { drawIllustration, findIllustration } from './drawIllustration';
import { findConversation, findSign, type Turn } from './findSigning';
import { makeClip, makeStill, type Scene } from './makeClip';
import { spell } from './spell';

/** A file that can be made. */
export type Drawing = {
  ending: '.mp4' | '.jpg' | '.png';
  /** Everything that decides what the file looks like. */
  shows: unknown;
  make: () => Promise<Uint8Array>;
};

/** What stands at an address of the bucket. */
export function findDrawing(address: string, lettersPerSecond: number): Drawing | null {
  const toScenes = (turns: Turn[] | null): Scene[] | null =>
    turns?.map(({ signer, gloss }) => ({ signer, stops: spell(gloss, lettersPerSecond) })) ?? null;

  const [, kind, id] =
    address.match(/^signs\d*\/medium-size\/(jpg-images|mp4-videos|mp4-images)\/(.+)\.(?:jpg|mp4)$/) ?? [];
  if (kind && id) return draw(toScenes(findSign(id)), kind === 'jpg-images' ? '.jpg' : '.mp4');
  const [, conversationId] = address.match(/^full-conversations\/(.+)\.mp4$/) ?? [];
  if (conversationId) return draw(toScenes(findConversation(conversationId)), '.mp4');
  const [, conceptId] = address.match(/^lu-illustrations\/png-images\/(.+)\.png$/) ?? [];
  const illustration = conceptId && findIllustration(conceptId);
  return illustration
    ? { ending: '.png', shows: illustration, make: () => drawIllustration(illustration) }
    : null;
}

function draw(scenes: Scene[] | null, ending: '.jpg' | '.mp4'): Drawing | null {
  if (!scenes?.length) return null;
  return {
    ending,
    shows: scenes,
    make: () => (ending === '.jpg' ? makeStill(scenes[0]!) : makeClip(scenes)),
  };
}
