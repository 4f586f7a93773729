/** The packages of outside services, each with the build settings that turn it on. */
const settingsByPackage = {
  'react-native-adjust': ['EXPO_PUBLIC_ADJUST_ID'],
  '@react-native-firebase/app': ['EXPO_PUBLIC_FIREBASE_CONFIG'],
  '@react-native-firebase/analytics': ['EXPO_PUBLIC_FIREBASE_CONFIG'],
  'react-native-fbsdk-next': ['EXPO_PUBLIC_FACEBOOK_APP_ID'],
  '@sentry/react-native': ['EXPO_PUBLIC_SENTRY_DSN_ANDROID', 'EXPO_PUBLIC_SENTRY_DSN_IOS'],
};

/** Excluded from the bundle and the native projects. */
exports.packagesWithoutKey = Object.keys(settingsByPackage).filter(
  (name) => !settingsByPackage[name].some((setting) => process.env[setting]),
);

/** Settings that turn on all services, to compile all packages. */
exports.settingsWithAllKeys = Object.fromEntries(
  Object.values(settingsByPackage)
    .flat()
    .map((setting) => [setting, '{}']),
);
