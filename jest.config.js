const preset = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // Some tests take a guest through the whole app: on a busy machine that needs more than the usual 5 seconds.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  modulePathIgnorePatterns: ['/dist/'],
  testEnvironment: './jest.environment.js',
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@(brands|texts|assets)/(.*)$': '<rootDir>/$1/$2',
  },
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|@react-navigation|expo(nent)?|@expo(nent)?/.*|@noble/.*|lottie-react-native|react-redux|immutable|i18next|firebase|@firebase))',
  ],
};
