import { constants, setPriority } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import type { VideoId } from '@/state/content/data/contentRecords';
import { getLUFromVideoId, getLUsAsArr } from '@/state/content/languageUnits';
import { complain } from '../terminal';
import { findDrawing } from './findDrawing';
import type { Keeper } from './keepDrawings';

/** Some lessons. */
const signsAhead = 100;
const idleMs = 15_000;

/**
 * Draws the signs that come in the course after those that learners ask for. It waits while anybody waits for a drawing, and
 * leaves half of the time to others.
 */
export function drawAhead({ keep, isMaking, removeOld }: Keeper) {
  const clips = [...new Set(getLUsAsArr().flatMap((lu) => lu.getVideoIds()))];
  const places = new Map(clips.map((id, place) => [id, place]));
  const noted = new Set<VideoId>();
  const waiting: string[] = [];
  let isDrawing = false;
  let idleFromMs = Date.now() + idleMs;

  function drawLater(ids: VideoId[]): void {
    for (const id of ids.filter((one) => !noted.has(one))) {
      noted.add(id);
      waiting.push(`signs/medium-size/jpg-images/${id}.jpg`, `signs/medium-size/mp4-videos/${id}.mp4`);
    }
    if (!isDrawing) void drawWaiting();
  }

  async function drawWaiting(): Promise<void> {
    isDrawing = true;
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      while (isMaking() || Date.now() < idleFromMs) await wait(1000);
      // Where the system tells threads apart, only this one has it: whoever is so busy has to answer before drawing
      setPriority(constants.priority.PRIORITY_LOW);
      const startMs = Date.now();
      try {
        await keep(findDrawing(address)!);
      } catch {
        // Whoever asks for it learns what is wrong
      }
      await wait(Date.now() - startMs);
    }
    isDrawing = false;
  }

  // Tests ask for few signs, and need the machine for themselves
  const isOn = process.env.DRAW_AHEAD !== 'no';
  if (isOn) {
    drawLater(clips.slice(0, signsAhead));
    // Whole stories take longest, and stand behind all other signs
    drawLater(clips.filter((id) => getLUFromVideoId(id)!.getGloss(id)?.includes('. ')));
    removeOld().catch((error) => complain('Old drawings could not be removed', error));
  }
  return {
    waitABit: () => (idleFromMs = Date.now() + idleMs),
    goOnAfter: (address: string) => {
      const [, id = ''] = address.match(/([^/]+)\.\w+$/) ?? [];
      const place = places.get(id);
      if (isOn && place !== undefined) drawLater(clips.slice(place, place + signsAhead));
    },
  };
}
