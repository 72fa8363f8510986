/**
 * In the browser worklets are plain functions; the source text that carries them to Android's UI thread would
 * only add weight.
 */
const WEB = {
  presets: [['babel-preset-expo', { web: { worklets: false } }]],
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
};

module.exports = (api) =>
  api.caller((caller) => caller?.platform) === 'web' ? WEB : { presets: ['babel-preset-expo'] };
