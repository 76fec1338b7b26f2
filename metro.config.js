const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The reader for QR codes in browsers that have none of their own.
config.resolver.assetExts.push('wasm')

module.exports = config
