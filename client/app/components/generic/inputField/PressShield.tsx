import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_PRESS_MS = 300;

const forBrowsers = {
  /** A press beside a field that has just got the keyboard would take it away again. */
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
  /** `browserManners` keeps keys from what it covers. */
  dataSet: { shield: 'press' },
};

/** Lies over what has just come up until an impatient finger rests for a moment, so that no further press reaches it. */
export function PressShield(): ReactNode {
  const [isUp, setIsUp] = useState(true);
  const [pressCount, setPressCount] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each press begins the moment anew
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [pressCount]);
  const countPress = () => {
    setPressCount(pressCount + 1);
    return false;
  };
  return (
    isUp && (
      <View
        // Without it, phones leave out a view that draws nothing
        collapsable={false}
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={countPress}
        {...forBrowsers}
      />
    )
  );
}
