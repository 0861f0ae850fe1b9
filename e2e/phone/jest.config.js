const { dirname } = require('node:path')
const { transformIgnorePatterns, moduleNameMapper } = require('../../jest.config')

/** The app as it runs on that system: its files, its look, its way back. */
const runOn = system => ({
  displayName: system,
  preset: `jest-expo/${system}`,
  rootDir: dirname(require.resolve('../../package.json')),
  testMatch: ['<rootDir>/e2e/phone/run.ts'],
  setupFiles: ['e2e/phone/engine.ts', 'scripts/jest.storage.ts', 'e2e/phone/nativeModules.ts'].map(
    file => `<rootDir>/${file}`,
  ),
  transformIgnorePatterns,
  moduleNameMapper,
})

module.exports = { projects: ['android', 'ios'].map(runOn) }
