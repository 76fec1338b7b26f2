const { getDefaultConfig } = require('expo/metro-config')
require('./app.config')

const config = getDefaultConfig(__dirname)
// The reader for QR codes in browsers that have none of their own.
config.resolver.assetExts.push('wasm')
// What the brand settles is written into the bundled files, so the builds of different brands share none.
config.cacheVersion = `sample=${process.env.EXPO_PUBLIC_SAMPLE}`

module.exports = config
