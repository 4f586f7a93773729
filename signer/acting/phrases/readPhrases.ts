import { readDirection } from '../../body/directions';
import { turned } from '../../body/handshapes';
import { findShape } from '../../body/shapes';
import { across, dot, type Vector } from '../../body/vectors';
import { readMovement } from './readMovement';
import { readPlace } from './readPlace';
import { type Reader, readWay, type Wish } from './Wish';

export function readPhrases(phrases: string[], reader: Reader): Wish {
  const wish: Wish = { to: reader.from, times: 1, slowness: 1, hold: 0 };
  // Places depend on the hand's shape and turn, which are therefore read first
  const sorted = phrases.toSorted((a, b) => getRank(a) - getRank(b));
  readTurn(sorted, wish, reader);
  for (const phrase of sorted) {
    if (/^(palm|fingers) (?!on|near|taps)/.test(phrase) && readDirection(phrase.split(' ')[1]!)) continue;
    const isRead =
      readShape(phrase, wish) || readPlace(phrase, wish, reader) || readMovement(phrase, wish, reader);
    if (!isRead) reader.faults.push(`nobody knows what "${phrase}" means`);
  }
  return wish;
}

const getRank = (phrase: string) =>
  findShape(phrase) ? 0 : /\b(on|taps|near|before)\b/.test(phrase) ? 1 : 2;

function readShape(phrase: string, wish: Wish): boolean {
  const pose = findShape(phrase);
  if (pose) wish.to = { ...wish.to, pose };
  return !!pose;
}

function readTurn(phrases: string[], wish: Wish, reader: Reader): void {
  const find = (part: string) => {
    const phrase = phrases.find(
      (text) => text.startsWith(`${part} `) && readDirection(text.slice(part.length + 1)),
    );
    return phrase && readWay(phrase.slice(part.length + 1), reader);
  };
  const [palm, fingers] = [find('palm'), find('fingers')];
  const { axes } = wish.to;
  if (!palm && !fingers) return;
  const newFingers =
    fingers || (Math.abs(dot(axes[1], palm as Vector)) > 0.9 ? axes[2] : across(axes[1], palm as Vector));
  const newPalm = palm || (Math.abs(dot(axes[2], newFingers)) > 0.9 ? axes[1] : axes[2]);
  wish.to = { ...wish.to, axes: turned(newFingers, newPalm) };
}
