import { Platform } from 'react-native';

/** What kind of build this is. Fixed for the life of the process; tests set single fields. */
export const build = {
  isDev: __DEV__,
  isAndroid: Platform.OS === 'android',
  isIos: Platform.OS === 'ios',
  isWeb: Platform.OS === 'web',
};
