import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { getZoomPlacement } from '@/components/signBox/cut/getZoomPlacement';
import { doEval } from '@/state/core/evalsObj';

type ZoomWrapperProps = SignLayerProps & { children: (props: SignLayerProps) => ReactNode };

/** Scales video and stills together, so that they match exactly. Hook code can change how. */
export function ZoomWrapper({ children, ...props }: ZoomWrapperProps): ReactElement {
  const style: ViewStyle = { width: props.width, height: props.height };
  const styleWrapper: ViewStyle = { position: 'absolute', ...getZoomPlacement(props) };
  const newProps = doEval('zoomWrapper newProps', { newProps: props, style, styleWrapper }) || props;
  return (
    <View style={style}>
      <View style={styleWrapper}>{children(newProps)}</View>
    </View>
  );
}
