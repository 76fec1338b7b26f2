const { join } = require('node:path')
const withUntranslated = require('../../test/untranslated')

const scripts = '\\.[jt]sx?$'
const plugins = [require.resolve('../../test/imports.js'), require.resolve('./rig/context.js')]

function project(system) {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${system}/jest-preset`)
  const babel = { ...preset.transform[scripts][1], plugins }
  return {
    ...preset,
    displayName: system,
    rootDir: join(__dirname, '../..'),
    roots: ['<rootDir>/walk/phones'],
    testMatch: ['**/*.phone.{ts,tsx}', `**/*.phone.${system}.{ts,tsx}`],
    testEnvironment: require.resolve('./rig/environment.js'),
    transform: { ...preset.transform, [scripts]: ['babel-jest', babel] },
    transformIgnorePatterns: withUntranslated(preset.transformIgnorePatterns),
    setupFiles: [...preset.setupFiles, require.resolve('./rig/system.js'), require.resolve('./edge.js')],
    // The preset's mocks would keep every call of hundreds of screens.
    clearMocks: true,
  }
}

module.exports = {
  watchman: false,
  // The rig gives up by itself, after so many looks. This is for what hangs.
  testTimeout: 900_000,
  projects: ['android', 'ios'].map(project),
}
