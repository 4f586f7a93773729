import { Children, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lays its children exactly on top of each other, the last one on top. */
export function LayerStack({ children }: { children: ReactNode }): ReactElement {
  return (
    <>{Children.map(children, (layer) => layer && <View style={StyleSheet.absoluteFill}>{layer}</View>)}</>
  );
}
