import { topBarParams } from '@/layout/barParams';
import { cw } from '@/layout/units';

export const TRACK_COLOR = '#E0E0E0';

export const gradientColors = { leftRightGradient: [...topBarParams.gradientColors] };

/** As the top bar has it. */
export const progressGradient = {
  ...gradientColors,
  gradientLocations: [...topBarParams.gradientLocations],
  gradientAngle: topBarParams.gradientAngle,
};

export const progressLineShape = () => ({
  heightNum: cw(topBarParams.heightProgressLineCW),
  borderRadiusNum: cw(topBarParams.heightProgressLineCW / 2),
});
