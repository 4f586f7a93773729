import { createCanvas, loadImage } from '@napi-rs/canvas';
import { lettering } from '../../tools/pictures/drawing/lettering';
import { gradient } from '../../tools/pictures/drawing/palette';
import type { Drawn } from '../../tools/pictures/drawing/scene';
import { toSvg } from '../../tools/pictures/drawing/svg';
import { collectionPictures } from '../../tools/pictures/icons/collectionPictures';
import { drawSticker } from '../../tools/pictures/icons/sticker';
import { cup, shoes, snowflake, umbrella } from '../../tools/pictures/illustrations/things';

const size = 480;

const scenes = new Map<string, Drawn[]>([
  ['Coffee', cup()],
  ['Shoes', shoes],
  ['Snow', snowflake],
  ['Umbrella', umbrella()],
]);
const { Apple, Camera, Fire, Fish, Leaf, Moon, Movie, Pencil, PinkCar, PinkHouse, Sun } = collectionPictures;
const stickers = new Map(
  Object.entries({
    Apple,
    Camera,
    Car: PinkCar,
    Fire,
    Fish,
    House: PinkHouse,
    Leaf,
    Moon,
    Movie,
    Pencil,
    Sun,
  }),
);

/** The picture of what a sign means. A concept is named like "Letter_A_R2", "Num_1_R2" or "Tree_R2". */
export function findIllustration(conceptId: string): string | null {
  const [, character] = conceptId.match(/^(?:Letter_([A-Z])|Num_(\d+))(?:_|$)/)?.filter(Boolean) ?? [];
  if (character) return drawCharacter(character);
  const name = conceptId.replace(/_R\d+$/, '');
  const scene = scenes.get(name);
  if (scene) return toSvg(size, size, [{ x: size / 2, y: size / 2, scale: 2.6, of: scene }]);
  const sticker = stickers.get(name);
  return sticker ? drawSticker('illustration', sticker) : null;
}

function drawCharacter(text: string): string {
  const height = text.length > 1 ? 420 : 560;
  const fill = gradient('pink', [100, 60], [380, 440]);
  return toSvg(size, size, [{ d: lettering(text, size / 2, size / 2 + height * 0.35, height), fill }]);
}

export async function drawIllustration(svg: string): Promise<Uint8Array> {
  const picture = await loadImage(Buffer.from(svg));
  const scale = (size * 0.94) / Math.max(picture.width, picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  const canvas = createCanvas(size, size);
  picture.width = width;
  picture.height = height;
  canvas.getContext('2d').drawImage(picture, (size - width) / 2, (size - height) / 2, width, height);
  return canvas.encode('png');
}
