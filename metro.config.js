const { createHash } = require('node:crypto');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const processors = require('./scripts/processors.js');

const config = getDefaultConfig(__dirname);
config.maxWorkers = Math.min(config.maxWorkers, processors);

// The settings are written into a module of the bundle, so a cached one is out of date when they change.
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify(getConfig(__dirname)))
  .digest('hex');

let seen = 0;
let done = 0;
let toldAt = Date.now();

/** Keeps nothing, but hears of each file twice. Expo shows how far it is only to somebody at a terminal. */
const progress = {
  get() {
    seen++;
    return null;
  },
  set() {
    done++;
    if (!process.env.CI || Date.now() - toldAt < 10_000) return;
    toldAt = Date.now();
    console.error(`  ${done} of ${seen} files`);
  },
  /** Gradle bundles with `--reset-cache`. */
  clear() {},
};
config.cacheStores = [progress, ...config.cacheStores];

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

/** What the browser gets in place of a package's own module. */
const REPLACED_ON_WEB = [
  // It loads all of React Native to find one part of it.
  ['@react-navigation/stack', '/InteractionManager', 'loading/InteractionManager.ts'],
  // It measures the page at each screen that opens, and has all styles worked out again.
  ['@react-navigation/stack', '/CardContent.js', 'loading/CardContent.tsx'],
  // It renders whole lists while their screen is hidden.
  ['@shopify/flash-list', '/measureLayout', 'lists/measureLayout.ts'],
  // It measures each view from the page's corner, up through all that is around it.
  ['react-native-web', '/useElementLayout', 'loading/useElementLayout.ts'],
  // It lets presses in a layer reach what the layer was opened from.
  ['react-native-web', '/ModalPortal', 'dialogs/ModalPortal.tsx'],
  // On a busy page, what waits for an idle moment would never run.
  ['react-native-web', '/requestIdleCallback', 'loading/requestIdleCallback.ts'],
];

function findReplacement(name, { originModulePath }, platform) {
  // Another root component than the app's: the gallery is bundled this way.
  const root = process.env.OBLUNE_ROOT_COMPONENT;
  if (root && name.endsWith('/app/AppContainer')) return root;
  if (platform !== 'web') return undefined;
  const found = REPLACED_ON_WEB.find(
    ([owner, end]) => name.endsWith(end) && originModulePath.includes(path.normalize(owner)),
  );
  return found && `src/platform/${found[2]}`;
}

config.resolver.resolveRequest = (context, name, platform) => {
  const file = findReplacement(name, context, platform);
  return file
    ? { type: 'sourceFile', filePath: path.resolve(__dirname, file) }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
