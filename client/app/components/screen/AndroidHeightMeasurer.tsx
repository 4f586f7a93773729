import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { saveMeasuredHeight } from '@/layout/measuredHeight';
import { signalAndroidHeightReady } from '@/navFlow/start/splash';

function onLayout({ nativeEvent }: LayoutChangeEvent): void {
  if (!(nativeEvent.layout.height > 0)) return;
  saveMeasuredHeight(nativeEvent.layout.height);
  signalAndroidHeightReady();
}

/** Fills the root container unseen and tells how high it is, on every platform. */
export function AndroidHeightMeasurer() {
  return <View style={styles.measurer} onLayout={onLayout} />;
}

const styles = StyleSheet.create({ measurer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
