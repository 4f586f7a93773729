import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SubComponent } from '@/components/generic/SubComponent';
import type { LayerProps } from '@/components/signBox/BoxProps';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { getOptionState, optionStateColors } from '@/components/signBox/optionState';
import { cw } from '@/layout/units';
import type { Topic } from '@/state/core/topics';
import { VerdictIcon } from './VerdictIcon';

/** The border of an option, with a check or cross after the answer. */
export class OptionSelecionLayer extends SubComponent<LayerProps> {
  subTo: Topic[] = ['Task-answer was submitted', 'Task answer-state was changed'];

  render(): ReactNode {
    const { width, height, borderRadius } = this.props;
    const params = boxLayerParams.selectionLayer;
    const state = getOptionState(this.props);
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
}
