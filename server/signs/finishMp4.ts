/**
 * Makes an MP4 that starts at once and can be wound: the encoder puts the table of contents behind the pictures, and
 * leaves out which pictures stand for themselves. The others only tell what has changed.
 */
export function finishMp4(mp4: Uint8Array, wholePictures: number[]): Buffer {
  const file = Buffer.from(mp4.buffer, mp4.byteOffset, mp4.byteLength);
  const boxes = new Map(getBoxes(file).map((box) => [getType(box), box]));
  const [ftyp, mdat, moov] = ['ftyp', 'mdat', 'moov'].map((type) => boxes.get(type)!);
  const contents = addToBox(moov!, ['trak', 'mdia', 'minf', 'stbl'], listWholePictures(wholePictures));
  const movedBy = ftyp!.length + contents.length - (mdat!.byteOffset - file.byteOffset);
  moveOffsets(contents, movedBy);
  return Buffer.concat([ftyp!, contents, mdat!]);
}

const headerLength = 8;
const getType = (box: Buffer) => box.toString('latin1', 4, headerLength);

function getBoxes(bytes: Buffer): Buffer[] {
  const boxes: Buffer[] = [];
  for (let start = 0; start < bytes.length; start += boxes.at(-1)!.length) {
    boxes.push(bytes.subarray(start, start + Math.max(headerLength, bytes.readUInt32BE(start))));
  }
  return boxes;
}

function makeBox(type: string, ...content: Buffer[]): Buffer {
  const header = Buffer.alloc(headerLength);
  header.writeUInt32BE(content.reduce((sum, part) => sum + part.length, headerLength));
  header.write(type, 4, 'latin1');
  return Buffer.concat([header, ...content]);
}

function listWholePictures(pictures: number[]): Buffer {
  const numbers = Buffer.alloc(8 + 4 * pictures.length);
  numbers.writeUInt32BE(pictures.length, 4);
  for (const [i, picture] of pictures.entries()) numbers.writeUInt32BE(picture + 1, 8 + 4 * i);
  return makeBox('stss', numbers);
}

/** The box with one more box inside, in the innermost box of the path. */
function addToBox(box: Buffer, [next, ...path]: string[], added: Buffer): Buffer {
  const inner = getBoxes(box.subarray(headerLength));
  if (!next) return makeBox(getType(box), ...inner, added);
  return makeBox(
    getType(box),
    ...inner.map((part) => (getType(part) === next ? addToBox(part, path, added) : part)),
  );
}

/** The table names places in the file, and the pictures now stand elsewhere. */
function moveOffsets(contents: Buffer, by: number): void {
  const table = contents.indexOf('stco') + 4;
  const count = contents.readUInt32BE(table + 4);
  for (let at = table + 8; at < table + 8 + 4 * count; at += 4)
    contents.writeUInt32BE(contents.readUInt32BE(at) + by, at);
}
