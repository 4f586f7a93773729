/**
 * Makes one MP4 of clips that the same encoder has made. It starts at once and can be wound: the encoder leaves its
 * table of contents at the end, and doesn't say which pictures are whole. The others only tell what has changed.
 */
export function joinClips(clips: Uint8Array[]): Buffer {
  const parts = clips.map((clip) => readClip(Buffer.from(clip)));
  const { start, contents } = parts[0]!;
  const pictures = parts.flatMap((part) => part.pictures);
  const data = makeBox('mdat', ...pictures);
  const write = (dataStart: number) => writeContents(contents, pictures, dataStart);
  const dataStart = start.length + write(0).length + headerLength;
  return Buffer.concat([start, write(dataStart), data]);
}

const headerLength = 8;
const containers = ['moov', 'trak', 'mdia', 'minf', 'stbl'];

function readClip(file: Buffer) {
  const boxes = new Map(getBoxes(file).map((box) => [getType(box), box]));
  const contents = boxes.get('moov')!;
  const data = boxes.get('mdat')!;
  const sizes = contents.subarray(contents.indexOf('stsz') + 12);
  const pictures: Buffer[] = [];
  for (let i = 0, at = headerLength; i < sizes.readUInt32BE(0); i++) {
    const size = sizes.readUInt32BE(4 + 4 * i);
    pictures.push(data.subarray(at, at + size));
    at += size;
  }
  return { start: boxes.get('ftyp')!, contents, pictures };
}

/** The same table of contents for other pictures. They lie behind one another, and each is shown equally long. */
function writeContents(box: Buffer, pictures: Buffer[], dataStart: number): Buffer {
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
      return withDuration(box, 24, count);
    case 'tkhd':
      return withDuration(box, 28, count);
    case 'stts':
      return makeTable(type, 1, count, ticksPerPicture);
    case 'stsc':
      return makeTable(type, 1, 1, count, 1);
    case 'stco':
      return makeTable(type, 1, dataStart);
    case 'stsz':
      return makeTable(type, 0, count, ...pictures.map(({ length }) => length));
    default:
      return box;
  }
}

/** The encoder counts 90 000 ticks a second. */
const ticksPerPicture = 90_000 / 30;

function withDuration(box: Buffer, at: number, count: number): Buffer {
  const written = Buffer.from(box);
  written.writeUInt32BE(count * ticksPerPicture, at);
  return written;
}

function listWholePictures(pictures: Buffer[]): Buffer {
  const isWhole = (picture: Buffer) => (picture[4]! & 31) === 5;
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
