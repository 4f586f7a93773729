import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { saveMeasuredSize } from '@/layout/measuredHeight';
import { signalAndroidHeightReady } from '@/navFlow/start/splash';
import { screen } from '@/platform/device/screen';
import { useFontScale } from '@/platform/device/useFontScale';

function onLayout({ nativeEvent }: LayoutChangeEvent): void {
  if (!(nativeEvent.layout.height > 0)) return;
  saveMeasuredSize(nativeEvent.layout);
  signalAndroidHeightReady();
}

/** An invisible view that fills the root container and reports its size on every platform, whenever it changes. */
export function AndroidHeightMeasurer() {
  const { top, bottom } = useSafeAreaInsets();
  const fontScale = useFontScale();
  // Components rendered after this one read these values
  Object.assign(screen, { insets: { top, bottom }, fontScale });
  return <View key={`${top} ${bottom} ${fontScale}`} style={styles.measurer} onLayout={onLayout} />;
}

const styles = StyleSheet.create({ measurer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
