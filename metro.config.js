const { createHash } = require('node:crypto');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are written into a module of the bundle, so a cached one is out of date when they change.
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify(getConfig(__dirname)))
  .digest('hex');

// What is no part of the app must not be watched: its changes would rebuild the bundle.
const outside = ['backend', 'dist', 'android'].map((folder) => path.join(__dirname, folder, path.sep));
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  new RegExp(`^(${outside.map((folder) => folder.replace(/[^\w]/g, '\\$&')).join('|')})`),
];

// A module runs when something in it is first used, so the start only pays for what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Expo's own runs a chunk of the bundle before it has arrived, which monitoring takes for a crash.
config.transformer.asyncRequireModulePath = path.resolve(__dirname, 'src/platform/loading/asyncRequire.js');

/** Modules that are replaced by one of ours. */
const replacements = [
  {
    // It loads all of React Native to find one part of it.
    isMeant: (name, { originModulePath }, platform) =>
      platform === 'web' &&
      name.endsWith('/InteractionManager') &&
      originModulePath.includes('@react-navigation/stack'),
    file: 'src/platform/loading/InteractionManager.ts',
  },
  {
    // It measures the page at each screen that opens, and has all styles worked out again.
    isMeant: (name, { originModulePath }, platform) =>
      platform === 'web' &&
      name.endsWith('/CardContent.js') &&
      originModulePath.includes('@react-navigation/stack'),
    file: 'src/platform/loading/CardContent.tsx',
  },
  {
    // It renders whole lists while their screen is hidden.
    isMeant: (name, { originModulePath }, platform) =>
      platform === 'web' &&
      name.endsWith('/measureLayout') &&
      originModulePath.includes('@shopify/flash-list'),
    file: 'src/platform/lists/measureLayout.ts',
  },
  {
    // On a busy page, what waits for an idle moment would never run.
    isMeant: (name, { originModulePath }, platform) =>
      platform === 'web' &&
      name.endsWith('/requestIdleCallback') &&
      originModulePath.includes('react-native-web'),
    file: 'src/platform/loading/requestIdleCallback.ts',
  },
  {
    // Another root component than the app's: the gallery is bundled this way.
    isMeant: (name) => process.env.OBLUNE_ROOT_COMPONENT && name.endsWith('/app/AppContainer'),
    file: process.env.OBLUNE_ROOT_COMPONENT,
  },
];

config.resolver.resolveRequest = (context, name, platform) => {
  const replacement = replacements.find(({ isMeant }) => isMeant(name, context, platform));
  return replacement
    ? { type: 'sourceFile', filePath: path.resolve(__dirname, replacement.file) }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
