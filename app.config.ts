import type { ExpoConfig } from 'expo/config';
import withNativeProject from './tools/withNativeProject';

const brand = './client/app/assets/brand';
const facebookAppId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;

/** Facebook's package only reports what the app sends, after the app has started it. */
const facebook = {
  appID: facebookAppId,
  clientToken: process.env.FACEBOOK_CLIENT_TOKEN,
  displayName: 'ASL Ottel',
  isAutoInitEnabled: false,
  autoLogAppEventsEnabled: false,
  advertiserIDCollectionEnabled: false,
};

/** Name, package id and icons of the app. URLs and keys are build settings: see README. */
const config: ExpoConfig = {
  name: 'ASL Ottel',
  slug: 'asl-ottel',
  scheme: 'aslottel',
  version: '1.0.0',
  orientation: 'portrait',
  icon: `${brand}/icon.png`,
  android: {
    package: 'com.pellaro.us',
    adaptiveIcon: {
      foregroundImage: `${brand}/adaptiveIcon.png`,
      monochromeImage: `${brand}/adaptiveIconMonochrome.png`,
      backgroundColor: '#4BC7E6',
    },
    // Added by Expo's template, but unused here
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  ios: {
    bundleIdentifier: 'com.pellaro.us',
    supportsTablet: true,
    requireFullScreen: true,
    userInterfaceStyle: 'light',
    infoPlist: {
      // The orientation above has no effect on tablets
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
      ],
      // iOS ends an app that asks for permission to track without a reason
      ...(process.env.EXPO_PUBLIC_ADJUST_ID && {
        NSUserTrackingUsageDescription: 'This tells us which advertisement led you here, and nothing else.',
      }),
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${brand}/favicon.png` },
  plugins: [
    ['expo-splash-screen', { image: `${brand}/splash.png`, imageWidth: 96, backgroundColor: '#FFCC66' }],
    // Pages extend to the lower edge of the screen, also behind a navigation bar with three buttons
    ['expo-navigation-bar', { enforceContrast: false, style: 'dark' }],
    // withNativeProject.js configures Android's backup
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    'expo-font',
    'expo-video',
    'expo-web-browser',
    'expo-asset',
    'expo-image',
    ['expo-notifications', { icon: `${brand}/notificationIcon.png`, color: '#4BC7E6' }],
    ...(facebookAppId ? [['react-native-fbsdk-next', facebook] as [string, object]] : []),
  ],
};

export default withNativeProject(config);
