import { Children, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Stacks its children, the last one on top. */
export function LayerStack({ children }: { children: ReactNode }): ReactElement {
  return (
    <>{Children.map(children, (layer) => layer && <View style={StyleSheet.absoluteFill}>{layer}</View>)}</>
  );
}
