import type { ReactElement } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { GradientDescription, GradientProps } from './Gradient';

const percent = (fraction: number) => `${(fraction * 100).toFixed(2)}%`;

/** Returns the gradient as an SVG image, because CSS gradients can't start or end outside the box. */
export function getGradientImage({ colors, locations, start, end }: GradientDescription): string {
  const stops = colors.map((color, index) => {
    const offset = locations?.[index] ?? index / Math.max(1, colors.length - 1);
    return `<stop offset="${offset}" stop-color="${color}"/>`;
  });
  const line = `x1="${percent(start.x)}" y1="${percent(start.y)}" x2="${percent(end.x)}" y2="${percent(end.y)}"`;
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%">` +
    `<linearGradient id="g" gradientUnits="userSpaceOnUse" ${line}>${stops.join('')}</linearGradient>` +
    `<rect width="100%" height="100%" fill="url(#g)"/></svg>`;
  return `url("data:image/svg+xml,${encodeURIComponent(svg)}")`;
}

export function Gradient({ style, children, ...description }: GradientProps): ReactElement {
  const background = { backgroundImage: getGradientImage(description), backgroundSize: '100% 100%' };
  return <View style={[style, background as ViewStyle]}>{children}</View>;
}
