import { type Colors, PiecePainter, type Rgb } from './drawPieces';
import { frame, type Signer } from './drawSigner';
import { buildHand, type Piece } from './handModel';
import type { HeldHand } from './handshapes';
import { add, length, mix, subtract, times, type Vector } from './vectors';

/** Points of the picture for each millimetre of the hand. */
const scale = 0.85;
/** Where the middle of the hand usually is. The elbow is seen from there. */
const handPlace = { x: 116, y: 180 };
const elbow: Vector = [36, -215, -40];

const painter = new PiecePainter(frame.width, frame.height);

/** The signer with the arm that signs. */
export function drawFrame(background: Uint8ClampedArray, signer: Signer, hand: HeldHand): Uint8ClampedArray {
  const picture = background.slice();
  const pieces = [...buildHand(hand.pose, hand.axes, hand.at), ...buildForearm(hand)];
  painter.paint(picture, pieces, handPlace, scale, getColors(signer));
  return picture;
}

function buildForearm({ at, axes }: HeldHand): Piece[] {
  // It lies behind a hand that hangs down
  const wrist = add(at, [0, 0, 45 * Math.min(0, axes[1][1])]);
  const way = subtract(wrist, elbow);
  const cuff = add(elbow, times(way, 1 - 24 / length(way)));
  return [
    { limb: 'palm', from: cuff, to: wrist, fromRadius: 19, toRadius: 19 },
    { limb: 'sleeve', from: elbow, to: cuff, fromRadius: 30, toRadius: 24 },
  ];
}

function getColors({ skin, top }: Signer): Colors {
  return {
    skin: toRgb(skin[0]),
    skinShade: toRgb(skin[1]),
    nail: mix(toRgb(skin[0]), [255, 255, 255], 0.5),
    sleeve: toRgb(top[0]),
    sleeveShade: toRgb(top[1]),
    ink: toRgb('#1F2B3A'),
  };
}

const toRgb = (hex: string): Rgb => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)) as Rgb;
