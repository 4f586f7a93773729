import { Platform } from 'react-native';

/** The kind of this build. Constant, but tests set single fields. */
export const build = {
  isDev: __DEV__,
  isAndroid: Platform.OS === 'android',
  isIos: Platform.OS === 'ios',
  isWeb: Platform.OS === 'web',
};
