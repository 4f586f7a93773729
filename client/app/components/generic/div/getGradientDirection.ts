import type { Point } from '@/platform/drawing/Gradient';

interface DirectionProps {
  gradientAngle?: number;
  gradientStart?: Point;
  gradientEnd?: Point;
}

/** Returns the ends of a gradient: the given ones, else those of its angle, else top left and `usualEnd`. */
export function getGradientDirection(
  { gradientAngle, gradientStart, gradientEnd }: DirectionProps,
  usualEnd: Point,
): { start: Point; end: Point } {
  const direction = gradientAngle
    ? getDirectionOfAngle(gradientAngle)
    : { start: { x: 0, y: 0 }, end: usualEnd };
  return { start: gradientStart ?? direction.start, end: gradientEnd ?? direction.end };
}

function getDirectionOfAngle(degrees: number): { start: Point; end: Point } {
  const radians = ((degrees - 90) * Math.PI) / 180;
  const x = 0.5 * Math.cos(radians) * Math.SQRT2;
  const y = 0.5 * Math.sin(radians) * Math.SQRT2;
  return { start: { x: 0.5 + x, y: 0.5 + y }, end: { x: 0.5 - x, y: 0.5 - y } };
}
