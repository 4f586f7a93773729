import type { ExpoConfig } from 'expo/config';

/** The edition's name, package id and links. Addresses and keys are build settings: see README. */
const config: ExpoConfig = {
  name: 'ASL Ottel',
  slug: 'asl-ottel',
  scheme: 'aslottel',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  android: { package: 'com.pellaro.us' },
  ios: { bundleIdentifier: 'com.pellaro.us', supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-secure-store', 'expo-font', 'expo-video', 'expo-web-browser', 'expo-asset', 'expo-image'],
};

export default config;
