const android = require('jest-expo/android/jest-preset');

// Days and payout times are reckoned where the app's users live.
process.env.TZ = 'Asia/Ulaanbaatar';

// The workers inherit these arguments.
process.execArgv.push('--require', require.resolve('./scripts/jest-worker-exit'));

const SOURCES = '\\.[jt]sx?$';
const ES_MODULE_PACKAGES = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  'standard-navigation',
  'lucide-react-native',
  'firebase',
  '@firebase',
];

module.exports = {
  // On a cold cache, a file's first test also waits for the components it renders to be compiled.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      transform: {
        '\\.mjs$': android.transform[SOURCES],
        '\\.txt$': 'jest-expo/src/preset/assetFileTransformer.js',
      },
      transformIgnorePatterns: [`/node_modules/(?!${ES_MODULE_PACKAGES.join('|')})`],
    },
    {
      displayName: 'node',
      testEnvironment: 'node',
      roots: ['<rootDir>/dev-backend', '<rootDir>/scripts'],
      // Babel routes the settings' variables through this ES module.
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
