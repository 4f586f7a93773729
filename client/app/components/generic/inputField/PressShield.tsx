import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS_MS = 300;

const forBrowsers = {
  /** A press beside a field that has just got the keyboard would take it away again. */
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
  /** `browserManners` keeps keys from what it covers. */
  dataSet: { shield: 'press' },
};

/** Lies for a moment over what has just come up, so that the second press of an impatient finger does not reach it. */
export function PressShield(): ReactNode {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  // Without `collapsable`, phones leave out a view that draws nothing
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} {...forBrowsers} />;
}
