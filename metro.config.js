const { getDefaultConfig } = require('expo/metro-config');
const { ensureCourse } = require('./tools/ensureCourse');

const { packagesWithoutKey } = require('./tools/outsideServices');

ensureCourse();
const config = getDefaultConfig(__dirname);

// Build settings are written into the code, so code that was made with others can't be taken from the cache
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort()
  .join();

config.resolver.resolveRequest = (context, name, platform) =>
  packagesWithoutKey.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// A module runs when something of it is first used, not when the app starts
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
