const { transformIgnorePatterns } = require('jest-expo/jest-preset')

module.exports = {
  preset: 'jest-expo',
  // On a busy machine the first test of a file waits until everything has been loaded.
  testTimeout: 30_000,
  setupFiles: ['<rootDir>/scripts/jest.storage.ts', '<rootDir>/scripts/jest.setup.ts'],
  testPathIgnorePatterns: [
    '/node_modules/',
    ...['e2e', 'build', 'dist', 'android', 'ios'].map(name => `<rootDir>/${name}/`),
  ],
  // React Native gets this one as modules, which have to be translated for the tests as well.
  transformIgnorePatterns: transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(react-redux|')),
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
}
