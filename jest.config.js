module.exports = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/scripts/jest.setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/build/', '/dist/', '/android/', '/ios/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
}
