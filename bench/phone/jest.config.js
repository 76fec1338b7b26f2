const { projects, ...walk } = require('../../walk/phones/jest.config')

const android = projects.find(({ displayName }) => displayName === 'android')
const scripts = '\\.[jt]sx?$'

// The phone of the phones' walk, with scales for its code.
module.exports = {
  ...walk,
  ...android,
  roots: [...android.roots, __dirname],
  testMatch: ['**/bench/phone/start.ts'],
  transform: {
    ...android.transform,
    [scripts]: [require.resolve('./weigh.js'), android.transform[scripts][1]],
  },
}
