import { framesPerSecond } from '../body/frame';

/** One picture of a clip, as the encoder wrote it, and for how many frames it is shown. */
type Picture = { data: Buffer; frames: number };
type Clip = { start: Buffer; contents: Buffer; pictures: Picture[] };

/** Makes one MP4 of clips that come from `finishClip`. */
export const joinClips = (clips: Uint8Array[]): Buffer =>
  writeClips(clips.map((clip) => readClip(Buffer.from(clip))));

/**
 * What the encoder leaves starts late and can't be wound: its table of contents stands at the end, and doesn't say which
 * pictures are whole. The others only tell what has changed. `frames` tells for how long each picture is shown.
 */
export function finishClip(encoded: Uint8Array, frames: number[]): Buffer {
  const clip = readClip(Buffer.from(encoded));
  const pictures = clip.pictures.map(({ data }, i) => ({ data, frames: frames[i]! }));
  return writeClips([{ ...clip, pictures }]);
}

function writeClips(parts: Clip[]): Buffer {
  const { start, contents } = parts[0]!;
  const pictures = parts.flatMap((part) => part.pictures);
  const data = makeBox('mdat', ...pictures.map((picture) => picture.data));
  const write = (dataStart: number) => writeContents(contents, pictures, dataStart);
  const dataStart = start.length + write(0).length + headerLength;
  return Buffer.concat([start, write(dataStart), data]);
}

const headerLength = 8;
const containers = ['moov', 'trak', 'mdia', 'minf', 'stbl'];

function readClip(file: Buffer): Clip {
  const boxes = new Map(getBoxes(file).map((box) => [getType(box), box]));
  const contents = boxes.get('moov')!;
  const data = boxes.get('mdat')!;
  const sizes = contents.subarray(contents.indexOf('stsz') + 12);
  const frames = readFrames(contents);
  const pictures: Picture[] = [];
  for (let i = 0, at = headerLength; i < sizes.readUInt32BE(0); i++) {
    const size = sizes.readUInt32BE(4 + 4 * i);
    pictures.push({ data: data.subarray(at, at + size), frames: frames[i]! });
    at += size;
  }
  return { start: boxes.get('ftyp')!, contents, pictures };
}

/** For how many frames each picture is shown. */
function readFrames(contents: Buffer): number[] {
  const table = contents.subarray(contents.indexOf('stts') + 8);
  return Array.from({ length: table.readUInt32BE(0) }, (_, i) => {
    const [count, ticks] = [table.readUInt32BE(4 + 8 * i), table.readUInt32BE(8 + 8 * i)];
    return new Array<number>(count).fill(Math.round(ticks / ticksPerFrame));
  }).flat();
}

/** The same table of contents for other pictures, which lie behind one another. */
function writeContents(box: Buffer, pictures: Picture[], dataStart: number): Buffer {
  const type = getType(box);
  if (containers.includes(type)) {
    const inner = getBoxes(box.subarray(headerLength)).filter((part) => getType(part) !== 'stss');
    const written = inner.map((part) => writeContents(part, pictures, dataStart));
    return makeBox(type, ...written, ...(type === 'stbl' ? [listWholePictures(pictures)] : []));
  }
  const count = pictures.length;
  switch (type) {
    case 'mvhd':
    case 'mdhd':
      return withoutDates(withDuration(box, 24, pictures));
    case 'tkhd':
      return withoutDates(withDuration(box, 28, pictures));
    case 'stts':
      return makeTable(type, count, ...pictures.flatMap(({ frames }) => [1, frames * ticksPerFrame]));
    case 'stsc':
      return makeTable(type, 1, 1, count, 1);
    case 'stco':
      return makeTable(type, 1, dataStart);
    case 'stsz':
      return makeTable(type, 0, count, ...pictures.map(({ data }) => data.length));
    default:
      return box;
  }
}

const ticksPerSecond = 90_000;
const ticksPerFrame = ticksPerSecond / framesPerSecond;

function withDuration(box: Buffer, at: number, pictures: Picture[]): Buffer {
  const written = Buffer.from(box);
  // Before the duration stands what it counts, but not for a single track
  if (getType(box) !== 'tkhd') written.writeUInt32BE(ticksPerSecond, at - 4);
  written.writeUInt32BE(pictures.reduce((sum, { frames }) => sum + frames, 0) * ticksPerFrame, at);
  return written;
}

/** The same pictures always make the same file. */
const withoutDates = (box: Buffer): Buffer => box.fill(0, 12, 20);

function listWholePictures(pictures: Picture[]): Buffer {
  const isWhole = ({ data }: Picture) => (data[4]! & 31) === 5;
  const numbers = pictures.flatMap((picture, i) => (isWhole(picture) ? i + 1 : []));
  return makeTable('stss', numbers.length, ...numbers);
}

const getType = (box: Buffer) => box.toString('latin1', 4, headerLength);

function getBoxes(bytes: Buffer): Buffer[] {
  const boxes: Buffer[] = [];
  for (let start = 0; start < bytes.length; start += boxes.at(-1)!.length) {
    boxes.push(bytes.subarray(start, start + Math.max(headerLength, bytes.readUInt32BE(start))));
  }
  return boxes;
}

function makeTable(type: string, ...numbers: number[]): Buffer {
  const table = Buffer.alloc(4 + 4 * numbers.length);
  for (const [i, number] of numbers.entries()) table.writeUInt32BE(number, 4 + 4 * i);
  return makeBox(type, table);
}

function makeBox(type: string, ...content: Buffer[]): Buffer {
  const header = Buffer.alloc(headerLength);
  header.writeUInt32BE(content.reduce((sum, part) => sum + part.length, headerLength));
  header.write(type, 4, 'latin1');
  return Buffer.concat([header, ...content]);
}
