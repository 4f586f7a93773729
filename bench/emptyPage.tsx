import { AppRegistry, Text, View } from 'react-native';

/** The least that an app of this kind can show: what our own start is compared with. */
function EmptyPage() {
  return (
    <View>
      <Text>Ready</Text>
    </View>
  );
}

AppRegistry.registerComponent('main', () => EmptyPage);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
