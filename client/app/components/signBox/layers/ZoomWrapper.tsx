import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { getZoomPlacement } from '@/components/signBox/cut/getZoomPlacement';
import { doEval } from '@/state/core/evalsObj';
import { LayerStack } from './LayerStack';

/** Enlarges video and stills together, so that the stills lie exactly over the video. */
export function ZoomWrapper({ children, ...props }: SignLayerProps & { children: ReactNode }): ReactElement {
  const style: ViewStyle = { position: 'absolute', ...getZoomPlacement(props) };
  doEval('zoomWrapper newProps', { newProps: props, style });
  return (
    <View style={style}>
      <LayerStack>{children}</LayerStack>
    </View>
  );
}
