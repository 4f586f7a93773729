const { getDefaultConfig } = require('expo/metro-config');
const { ensureCourse } = require('./tools/ensureCourse');
const { packagesWithoutKey } = require('./tools/outsideServices');

ensureCourse();
const config = getDefaultConfig(__dirname);

// Code that runs on a device sees no other names
process.env.EXPO_PUBLIC_CI ??= process.env.CI ?? '';

// Build settings are written into the code, so code that was made with others can't be taken from the cache
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort()
  .join();

// The course after its first module, and the fonts of the web app, are files beside the program
config.resolver.assetExts.push('course', 'woff2');

/** Long lists that move, which react-native-web brings along and the app has none of. */
const unusedOnWeb = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];

config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = packagesWithoutKey.includes(name) || (platform === 'web' && unusedOnWeb.includes(name));
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

// A module runs when something of it is first used, not when the app starts
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
