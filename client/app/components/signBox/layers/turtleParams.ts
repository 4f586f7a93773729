import { standardWidth } from '@/layout/units';

export const turtleParams = {
  sourceIdActive: 'TurtleActive',
  sourceIdInactive: 'TurtleInactive',
  /** Height on a video of the standard width, and the largest height. */
  sizeAtStandardWidthCW: 24,
  /** By this power of the width the icon shrinks on narrower videos. */
  boxToTurtleScalePower: 0.6,
  /** From the top and the right edge, as a share of the icon's height. */
  cornerInsetSizeFraction: 0.6,
} as const;

/** Height of the turtle in the corner of a video. */
export function getTurtleSizeCW(videoWidth: number): number {
  const { sizeAtStandardWidthCW, boxToTurtleScalePower } = turtleParams;
  const scale = (videoWidth / standardWidth()) ** boxToTurtleScalePower;
  return sizeAtStandardWidthCW * Math.min(1, scale);
}
