const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What is no part of the app must not be watched: its changes would rebuild the bundle.
const outside = ['backend', 'dist', 'e2e', 'bench', 'android'].map((folder) =>
  path.join(__dirname, folder, path.sep),
);
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  new RegExp(`^(${outside.map((folder) => folder.replace(/[^\w]/g, '\\$&')).join('|')})`),
];

module.exports = config;
