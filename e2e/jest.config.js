/** Browser tests of the built app. */
module.exports = {
  rootDir: '..',
  globalSetup: '<rootDir>/e2e/setup.mjs',
  testSequencer: '<rootDir>/tools/jest/longestFirst.js',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/e2e/**/*.e2e.ts'],
  transform: {
    '\\.course$': require.resolve('../tools/jest/json'),
    '\\.[jt]sx?$': [
      'babel-jest',
      {
        presets: ['babel-preset-expo'],
        plugins: ['@babel/plugin-transform-dynamic-import'],
        caller: { name: 'metro', platform: 'web' },
      },
    ],
  },
  // Expo puts the build settings into an ES module, which must be transformed for Node
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/client/app/$1' },
  moduleFileExtensions: ['node.ts', 'node.tsx', 'ts', 'tsx', 'js', 'mjs', 'json'],
  // Only ends a test that hangs
  testTimeout: 900_000,
  setupFilesAfterEnv: ['<rootDir>/e2e/retry.js'],
  // Each worker has its own browser and server
  maxWorkers: '60%',
};
