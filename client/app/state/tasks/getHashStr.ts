/** The ranges of characters in a hash: first and last code point. Stored hashes depend on them. */
const ranges = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x100, 0x17f],
  [0x180, 0x24f],
  [0x250, 0x2af],
  [0x2b0, 0x2ff],
  [0x370, 0x3ff],
  [0x400, 0x4ff],
  [0x530, 0x58f],
  [0x590, 0x5ff],
  [0x600, 0x6ff],
  [0x900, 0x97f],
  [0xe00, 0xe7f],
  [0x1e00, 0x1eff],
  [0x2000, 0x206f],
  [0x2070, 0x209f],
  [0x20a0, 0x20cf],
  [0x2100, 0x214f],
  [0x2150, 0x218f],
  [0x2190, 0x21ff],
  [0x2200, 0x22ff],
  [0x2300, 0x23ff],
  [0x2500, 0x257f],
  [0x2580, 0x259f],
  [0x25a0, 0x25ff],
  [0x2600, 0x26ff],
  [0x2700, 0x27bf],
  [0x3040, 0x309f],
  [0x30a0, 0x30ff],
  [0x4e00, 0x9fff],
] as const;

const alphabet: number[] = [];
for (const [first, last] of ranges) for (let code = first; code <= last; code++) alphabet.push(code);

/** Returns a short hash text. Equal values have the same hash on every device. */
export function getHashStr(value: unknown, length = 0): string {
  let rest = hashToNumber(typeof value === 'string' ? value : String(JSON.stringify(value)));
  let hash = '';
  for (let index = 0; index < length; index++) {
    hash += String.fromCharCode(alphabet[rest % alphabet.length]!);
    rest = Math.floor(rest / alphabet.length);
  }
  return hash;
}

function hashToNumber(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++)
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) >>> 0;
  return hash;
}
