import type { ReactElement } from 'react';
import { View } from 'react-native';

/** Outside a device there is only the room for the video. */
export function LoopingVideo({ width, height }: { width: number; height: number }): ReactElement {
  return <View style={{ width, height }} />;
}
