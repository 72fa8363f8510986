const processors = require('./scripts/processors.js');

// Packages that ship untranspiled sources and so must be transformed as well.
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(-[a-z-]+)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@shopify/.*',
  '@gorhom/.*',
  'react-native-.*',
  'lottie-react-native',
  'jotai-tanstack-query',
  'qr',
].join('|');

const runner = '<rootDir>/scripts/jestRunner.js';

const backend = {
  displayName: 'backend',
  runner,
  testEnvironment: 'node',
  testMatch: [
    '<rootDir>/backend/**/*.test.ts',
    '<rootDir>/scripts/**/*.test.ts',
    '<rootDir>/settings/**/*.test.ts',
  ],
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
};

const app = {
  displayName: 'app',
  runner,
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/scripts/jestSetup.ts'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^react-native$': 'react-native-web',
    '\\.(mp4|mp3|wav|ttf|wasm|png|webp|gif)$': '<rootDir>/scripts/jestAsset.js',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed})/)`],
};

// Longer than a wait for something, so that a failed one says what it has waited for.
module.exports = { projects: [app, backend], testTimeout: 10_000, maxWorkers: Math.ceil(processors / 2) };
