const preset = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // The first test of a file also loads what the app loads late. With empty caches, on two busy cores, that took 31 s.
  testTimeout: 90_000,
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
