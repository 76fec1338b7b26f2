const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset')
const withUntranslated = require('./test/untranslated')

const scripts = '\\.[jt]sx?$'
const resolver = '<rootDir>/test/resolver.js'
const plugins = [require.resolve('./test/imports.js')]
const ignored = ['/node_modules/', '<rootDir>/dist', '<rootDir>/android/', '<rootDir>/ios/']

module.exports = {
  // Reading the whole tree for changed files costs more than it finds.
  watchman: false,
  // The first test of a file pays for reading all that the file imports.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'views',
      preset: 'jest-expo',
      resolver,
      testMatch: ['**/*.test.{ts,tsx}'],
      transform: { [scripts]: ['babel-jest', { ...transform[scripts][1], plugins }] },
      transformIgnorePatterns: withUntranslated(transformIgnorePatterns),
      setupFiles: ['./test/setup.js'],
      testPathIgnorePatterns: [...ignored, '\\.node\\.test\\.ts$'],
    },
    {
      displayName: 'node',
      resolver,
      testEnvironment: 'node',
      testMatch: ['**/*.node.test.ts'],
      testPathIgnorePatterns: ignored,
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      transformIgnorePatterns,
      transform: {
        [scripts]: ['babel-jest', { caller: { name: 'metro', platform: 'web' }, plugins }],
      },
    },
  ],
}
