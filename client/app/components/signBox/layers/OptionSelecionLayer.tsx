import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTopics } from '@/components/generic/useTopics';
import type { LayerProps } from '@/components/signBox/BoxProps';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { getOptionState, optionStateColors } from '@/components/signBox/optionState';
import { cw } from '@/layout/units';
import { VerdictIcon } from './VerdictIcon';

/** The border of an option, with a check or cross after the answer. */
export function OptionSelecionLayer(props: LayerProps): ReactNode {
  useTopics('Task-answer was submitted', 'Task answer-state was changed');
  const { width, height, borderRadius } = props;
  const params = boxLayerParams.selectionLayer;
  const state = getOptionState(props);
  const border = {
    width,
    height,
    borderRadius,
    borderWidth: cw(state ? params.borderWidthMarkedCW : params.borderWidthPlainCW),
    borderColor: optionStateColors[state ?? 'plain'],
  };
  return (
    <View style={border}>
      <VerdictIcon
        look={state}
        sizeCW={params.iconSizeCW}
        position="absolute"
        topCW={params.iconInsetCW}
        rightCW={params.iconInsetCW}
      />
    </View>
  );
}
