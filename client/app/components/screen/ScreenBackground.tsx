import { StyleSheet, View } from 'react-native';

interface Props {
  color?: string;
  /** Both together: the halves of the screen in two colours. */
  topColor?: string;
  bottomColor?: string;
}

/** Lies behind every page. */
export function ScreenBackground({ color, topColor, bottomColor }: Props) {
  const colors = topColor && bottomColor ? [topColor, bottomColor] : [color];
  return (
    <View style={styles.background}>
      {colors.map((backgroundColor, index) => (
        <View key={index === 0 ? 'top' : 'bottom'} style={{ flex: 1, backgroundColor }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
