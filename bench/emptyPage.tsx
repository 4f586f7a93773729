import { AppRegistry, Text, View } from 'react-native';

/** The smallest React Native app, as a baseline for our start-up time. */
function EmptyPage() {
  return (
    <View>
      <Text>Ready</Text>
    </View>
  );
}

AppRegistry.registerComponent('main', () => EmptyPage);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
