import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTopics } from '@/components/generic/useTopics';
import type { LayerProps } from '@/components/signBox/BoxProps';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { getTaskOptionState } from '@/components/signBox/optionState';
import { cw } from '@/layout/units';

const RADIUS_FRACTION_INSIDE_BORDER = 0.7;

/** Clips the picture of a box. A picked or judged option gets a white frame over the picture's edges. */
export function PictureFrame(props: LayerProps & { children: ReactNode }): ReactNode {
  const { option, width, height, borderRadius, makeRound, children } = props;
  useTopics('Task answer-state was changed', 'Task-answer was submitted');
  const inset = option && getTaskOptionState(option) ? cw(boxLayerParams.optionFrameCW) : 0;
  const cut = {
    position: 'absolute',
    top: inset,
    left: inset,
    width: Math.max(0, width - 2 * inset),
    height: Math.max(0, height - 2 * inset),
    borderRadius: inset ? borderRadius * RADIUS_FRACTION_INSIDE_BORDER : makeRound ? borderRadius : 0,
    // The box clips too, and WebKit leaves a white line where one clip is inside another
    overflow: inset || makeRound ? 'hidden' : 'visible',
  } as const;
  return (
    <View style={cut}>
      <View style={{ position: 'absolute', top: -inset, left: -inset, width, height }}>{children}</View>
    </View>
  );
}
