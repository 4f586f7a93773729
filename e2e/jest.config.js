/** The real app in a real browser. */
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
  // Expo puts the build settings into a module of its own, which Node cannot read as it is.
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/client/app/$1' },
  moduleFileExtensions: ['node.ts', 'node.tsx', 'ts', 'tsx', 'js', 'mjs', 'json'],
  // Only ends a test that hangs
  testTimeout: 900_000,
  setupFilesAfterEnv: ['<rootDir>/e2e/retry.js'],
  // Each has a browser and a server beside it
  maxWorkers: '60%',
};
