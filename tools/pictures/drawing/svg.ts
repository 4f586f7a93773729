import { type Drawn, type Gradient, isPart, type Paint } from './scene';

/** The picture as a whole SVG document. */
export function toSvg(w: number, h: number, of: Drawn[]): string {
  const gradients: Gradient[] = [];
  const paint = (value?: Paint) => {
    if (!value || typeof value === 'string') return value ?? 'none';
    if (!gradients.includes(value)) gradients.push(value);
    return `url(#g${gradients.indexOf(value)})`;
  };
  const draw = (drawn: Drawn): string => {
    const opacity = drawn.opacity === undefined ? '' : ` opacity="${drawn.opacity}"`;
    if (isPart(drawn)) return `<g${placement(drawn)}${opacity}>${drawn.of.map(draw).join('')}</g>`;
    const stroke = drawn.stroke
      ? ` stroke="${paint(drawn.stroke)}" stroke-width="${drawn.width ?? 1}" stroke-linecap="round" stroke-linejoin="round"`
      : '';
    return `<path d="${drawn.d}" fill="${paint(drawn.fill)}"${stroke}${opacity}/>`;
  };
  const body = of.map(draw).join('\n');
  const defs = gradients.map(
    ({ from, to, stops }, i) =>
      `<linearGradient id="g${i}" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}" gradientUnits="userSpaceOnUse">${stops
        .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
        .join('')}</linearGradient>`,
  );
  return `<svg width="${w}" height="${h}" viewBox="0 0 ${w} ${h}" fill="none" xmlns="http://www.w3.org/2000/svg">
${body}
${defs.length ? `<defs>${defs.join('')}</defs>\n` : ''}</svg>`;
}

function placement({ x = 0, y = 0, turn, scale }: { x?: number; y?: number; turn?: number; scale?: number | [number, number] }): string {
  const steps = [
    x || y ? `translate(${x} ${y})` : '',
    turn ? `rotate(${turn})` : '',
    scale ? `scale(${Array.isArray(scale) ? scale.join(' ') : scale})` : '',
  ].filter(Boolean);
  return steps.length ? ` transform="${steps.join(' ')}"` : '';
}
