import type { VideoId } from '@/state/content/data/contentRecords';
import { hashText } from './seededOrder';

/** Recordings are shared by many clips, so that the table of signers stays short. */
const RECORDING_COUNT = 1000;
const SECONDS_PER_RECORDING = 3600;

/**
 * Names the clip of everything that is signed. The name depends on the gloss alone: a clip that was filmed keeps its
 * name when its English text or its lesson changes, and a corrected gloss asks for a new clip.
 */
export class ClipNames {
  private used = new Set<VideoId>();

  get(gloss: string): VideoId {
    let name = getClipName(gloss);
    for (let attempt = 1; this.used.has(name); attempt++) name = getClipName(`${gloss}#${attempt}`);
    this.used.add(name);
    return name;
  }
}

function getClipName(text: string): VideoId {
  const hash = hashText(text);
  const recording = String(hash % RECORDING_COUNT).padStart(4, '0');
  const time = 1 + (Math.floor(hash / RECORDING_COUNT) % (SECONDS_PER_RECORDING - 1));
  const minutes = Math.floor(time / 60);
  return `ASL_${recording}[${minutes ? `${minutes}m` : ''}${time % 60}s]`;
}
