import { standardWidth } from '@/layout/units';

export const turtleParams = {
  sourceIdActive: 'TurtleActive',
  sourceIdInactive: 'TurtleInactive',
  /** Height on a video of standard width, which is also the maximum. */
  sizeAtStandardWidthCW: 24,
  /** Exponent by which the icon shrinks with narrower videos. */
  boxToTurtleScalePower: 0.6,
  /** Distance from the top and right edges, as a fraction of the icon's height. */
  cornerInsetSizeFraction: 0.6,
} as const;

/** Returns the height of the turtle icon in the corner of a video. */
export function getTurtleSizeCW(videoWidth: number): number {
  const { sizeAtStandardWidthCW, boxToTurtleScalePower } = turtleParams;
  const scale = (videoWidth / standardWidth()) ** boxToTurtleScalePower;
  return sizeAtStandardWidthCW * Math.min(1, scale);
}
