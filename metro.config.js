const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What is no part of the app must not be watched: its changes would rebuild the bundle.
const outside = ['backend', 'dist', 'android'].map((folder) => path.join(__dirname, folder, path.sep));
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  new RegExp(`^(${outside.map((folder) => folder.replace(/[^\w]/g, '\\$&')).join('|')})`),
];

// Another root component than the app's: the gallery is bundled this way.
const rootComponent = process.env.OBLUNE_ROOT_COMPONENT;
if (rootComponent) {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.endsWith('/app/AppContainer')
      ? { type: 'sourceFile', filePath: path.resolve(__dirname, rootComponent) }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
