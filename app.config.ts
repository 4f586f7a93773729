import type { ExpoConfig } from 'expo/config';

const brand = './client/app/assets/brand';

/** The edition's name, package id and links. Addresses and keys are build settings: see README. */
const config: ExpoConfig = {
  name: 'ASL Ottel',
  slug: 'asl-ottel',
  scheme: 'aslottel',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${brand}/icon.png`,
  android: {
    package: 'com.pellaro.us',
    adaptiveIcon: {
      foregroundImage: `${brand}/adaptiveIcon.png`,
      monochromeImage: `${brand}/adaptiveIconMonochrome.png`,
      backgroundColor: '#4BC7E6',
    },
  },
  ios: { bundleIdentifier: 'com.pellaro.us', supportsTablet: true },
  web: { bundler: 'metro', output: 'single', favicon: `${brand}/favicon.png` },
  plugins: [
    ['expo-splash-screen', { image: `${brand}/splash.png`, imageWidth: 96, backgroundColor: '#FFCC66' }],
    // Pages reach to the lower edge of the screen, also behind a bar with three buttons
    ['expo-navigation-bar', { enforceContrast: false, style: 'dark' }],
    'expo-secure-store',
    'expo-font',
    'expo-video',
    'expo-web-browser',
    'expo-asset',
    'expo-image',
    ['expo-notifications', { icon: `${brand}/notificationIcon.png`, color: '#4BC7E6' }],
  ],
};

export default config;
