const { existsSync } = require('node:fs')
const { join, sep } = require('node:path')
const reactNative = require('@react-native/jest-preset/jest/resolver.js')

const source = join(__dirname, '..', 'src') + sep
const standIns = {
  [join(source, 'app', 'areas.ts')]: join(__dirname, 'areas.ts'),
  [join(source, 'platform', 'brand.ts')]: join(__dirname, 'brand.ts'),
  // Needs a page to listen to, where the phone's own file needs nothing.
  [join(source, 'platform', 'useEnter.ts')]: join(source, 'platform', 'useEnter.ts'),
}

/**
 * Tests have no phone: each module of `platform/` gives way to its browser twin. A test of the phone's own file spells
 * out its ending: `jest.mock('./app', () => jest.requireActual('./app.ts'))`.
 */
module.exports = (request, options) => {
  const path = reactNative(standIns[request] ?? request, options)
  if (!path.startsWith(source) || /^\..*\.tsx?$/.test(request)) return path
  const twin = path.replace(/(\.tsx?)$/, '.web$1')
  const isPlatform = path.startsWith(join(source, 'platform') + sep) && !path.includes('.web.')
  return standIns[path] ?? (isPlatform && existsSync(twin) ? twin : path)
}
