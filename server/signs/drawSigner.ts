import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import { people } from '../../tools/pictures/characters/people';
import { personHead } from '../../tools/pictures/characters/person';
import type { Look } from '../../tools/pictures/characters/pose';
import { type Drawn, inked } from '../../tools/pictures/drawing/scene';
import { toSvg } from '../../tools/pictures/drawing/svg';
import type { Brows } from './getBrows';

/** Sign videos are 1.3 times as wide as they are high. */
export const frame = { width: 416, height: 320 };

/** A signer wears one plain colour in which both hands are easy to see. */
export type Signer = Look & { background: string; note?: string };

GlobalFonts.registerFromPath('node_modules/@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf', 'Note');

/** Light enough for the lines between the fingers. */
const deep: Look['skin'] = ['#8F5D3E', '#74472D'];

const navy: Look['top'] = ['#34507C', '#28406A'];
const teal: Look['top'] = ['#1F7A7A', '#176363'];
const plum: Look['top'] = ['#6B4A7E', '#573A69'];
const cream: Look['top'] = ['#F6E7C8', '#E4D0A8'];
const sky: Look['top'] = ['#BFE3F2', '#A3CFE3'];

const { colleague, daughter, father, neighbour, student, teacher } = people;

/** Their brows can be seen, because they ask. The backgrounds are colours that the video encoder keeps even. */
export const signers: Signer[] = [
  { ...neighbour, hair: ['long', '#B5533C', '#D27A5F'], top: navy, background: '#E3F0F3' },
  { ...father, top: cream, background: '#DBEAE4' },
  { ...student, hair: daughter.hair, top: plum, background: '#E8ECF9' },
  { ...colleague, hair: ['crop', '#5B4636', '#806650'], top: teal, background: '#E7EEF3' },
  { ...teacher, skin: deep, top: sky, background: '#E8F0E6' },
  { ...student, top: plum, background: '#DAE7F3' },
];

/** Over the hand, where also a high sign box shows it. */
const notePlace = { x: 48, y: 28 };

const line = 4.2;
/** A little to the right, to leave room for the hand that signs. A high sign box still shows the whole face. */
const middle = 222;
const trunk =
  'M-14 160C-32 172 -56 172 -70 186C-78 196 -70 240 -66 330L66 330C70 240 78 196 70 186C56 172 32 172 14 160Z';

function body({ skin, top }: Signer): Drawn[] {
  const arm = (d: string): Drawn[] => [inked(line, [{ d, stroke: top[0], width: 42 }])];
  return [
    ...arm('M-54 200C-64 240 -76 290 -88 350'),
    ...arm('M54 200C66 240 74 290 76 350'),
    inked(line, [{ d: trunk, fill: top[0] }]),
    { d: 'M-54 200L-57 222M54 200L58 222', stroke: top[0], width: 44 },
    inked(line, [{ d: 'M-12 150L-14 164C-8 176 8 176 14 164L12 150Z', fill: skin[0] }]),
    { d: 'M-12 149C-6 162 6 162 12 149Z', fill: skin[1] },
  ];
}

/** The signer from head to waist, without the arm that signs, as red, green, blue and opacity of every point. */
export async function drawSigner(signer: Signer, brows: Brows = [0, 0]): Promise<Uint8ClampedArray> {
  const head = { y: 158, scale: 0.84, of: [personHead(signer, { mouth: 'smile', brows })] };
  // Long hair falls behind the shoulders, a scarf lies on them
  const of = signer.hair[0] === 'scarf' ? [...body(signer), head] : [head, ...body(signer)];
  const svg = toSvg(frame.width, frame.height, [{ x: middle, of }]);
  const canvas = createCanvas(frame.width, frame.height);
  const context = canvas.getContext('2d');
  context.fillStyle = signer.background;
  context.fillRect(0, 0, frame.width, frame.height);
  context.drawImage(await loadImage(Buffer.from(svg)), 0, 0);
  if (signer.note) {
    context.font = '15px Note';
    context.fillStyle = '#4A5A6B';
    context.fillText(signer.note, notePlace.x, notePlace.y);
  }
  return context.getImageData(0, 0, frame.width, frame.height).data;
}
