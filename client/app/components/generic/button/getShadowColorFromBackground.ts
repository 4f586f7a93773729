import { getRgb } from '@/state/basics/getHexColorMix';

type Rgb = [red: number, green: number, blue: number];

const FALLBACK_COLOR = '#CF9D59';
const SATURATION_FACTOR = 0.55;
const LIGHTNESS_FACTOR = 0.76;

/** Returns the color of the edge under a button: a duller and darker one. */
export function getShadowColorFromBackground(color: string | undefined): string {
  const rgb = color && parseColor(color);
  if (!rgb) return FALLBACK_COLOR;
  const [hue, saturation, lightness] = rgbToHsl(rgb);
  return rgbToHex(hslToRgb(hue, saturation * SATURATION_FACTOR, lightness * LIGHTNESS_FACTOR));
}

function parseColor(color: string): Rgb | undefined {
  if (color === 'white') return [255, 255, 255];
  if (color.startsWith('rgb')) {
    const channels = color.match(/\d+/g)?.slice(0, 3).map(Number);
    return channels?.length === 3 ? (channels as Rgb) : undefined;
  }
  if (!/^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(color)) return undefined;
  return getRgb(color.length === 4 ? color.replace(/[0-9a-f]/gi, '$&$&') : color);
}

/** Returns hue, saturation and lightness, each from 0 to 1. */
function rgbToHsl(rgb: Rgb): [number, number, number] {
  const [red, green, blue] = rgb.map((channel) => channel / 255) as Rgb;
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  const lightness = (max + min) / 2;
  if (range === 0) return [0, 0, lightness];
  const saturation = lightness > 0.5 ? range / (2 - max - min) : range / (max + min);
  let sixths = (red - green) / range + 4;
  if (max === red) sixths = (green - blue) / range + (green < blue ? 6 : 0);
  else if (max === green) sixths = (blue - red) / range + 2;
  return [sixths / 6, saturation, lightness];
}

function hslToRgb(hue: number, saturation: number, lightness: number): Rgb {
  const high =
    lightness < 0.5 ? lightness * (1 + saturation) : lightness + saturation - lightness * saturation;
  const low = 2 * lightness - high;
  return [hue + 1 / 3, hue, hue - 1 / 3].map((position) => getChannel(low, high, (position + 1) % 1)) as Rgb;
}

function getChannel(low: number, high: number, position: number): number {
  if (position < 1 / 6) return low + (high - low) * 6 * position;
  if (position < 1 / 2) return high;
  if (position < 2 / 3) return low + (high - low) * (2 / 3 - position) * 6;
  return low;
}

function rgbToHex(rgb: Rgb): string {
  return `#${rgb
    .map((channel) =>
      Math.round(channel * 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
