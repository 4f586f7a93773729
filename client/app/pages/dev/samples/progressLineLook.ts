import { topBarParams } from '@/layout/barParams';
import { cw } from '@/layout/units';

export const TRACK_COLOR = '#E0E0E0';

export const gradientColors = { leftRightGradient: [...topBarParams.gradientColors] };

/** Same gradient as in the top bar. */
export const progressGradient = {
  ...gradientColors,
  gradientLocations: [...topBarParams.gradientLocations],
  gradientAngle: topBarParams.gradientAngle,
};

export const progressLineShape = () => ({
  heightNum: cw(topBarParams.heightProgressLineCW),
  borderRadiusNum: cw(topBarParams.heightProgressLineCW / 2),
});
