import { Text, View } from 'react-native';
import { gState } from '@/state/core/gState';
import '@/state/core/notify';

export function App() {
  return (
    <View>
      <Text>{gState.overlayHostId}</Text>
    </View>
  );
}
