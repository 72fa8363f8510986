/** In the browser worklets are plain functions: the texts that carry them to Android's other thread only weigh. */
const WEB = {
  presets: [['babel-preset-expo', { web: { worklets: false } }]],
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
};

module.exports = (api) =>
  api.caller((caller) => caller?.platform) === 'web' ? WEB : { presets: ['babel-preset-expo'] };
