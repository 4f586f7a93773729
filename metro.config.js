const { getDefaultConfig } = require('expo/metro-config');
const { ensureCourse } = require('./tools/ensureCourse');
const { packagesWithoutKey } = require('./tools/outsideServices');

ensureCourse();
const config = getDefaultConfig(__dirname);

// The app's code can only read variables with this prefix
process.env.EXPO_PUBLIC_CI ??= process.env.CI ?? '';

// Build settings are compiled into the code, so each combination needs a cache of its own
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort()
  .join();

// The course after its first module, and the web app's fonts, are separate files
config.resolver.assetExts.push('course', 'woff2');

/** Animated lists of react-native-web, which the app doesn't use. */
const unusedOnWeb = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];

config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = packagesWithoutKey.includes(name) || (platform === 'web' && unusedOnWeb.includes(name));
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

// Runs a module when it is first used, not when the app starts
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
