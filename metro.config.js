const { getDefaultConfig } = require('expo/metro-config')
const { extra } = require('./app.config')
const { divideScripts } = require('./scripts/chunks')

const config = getDefaultConfig(__dirname)
// The reader for QR codes in browsers that have none of their own.
config.resolver.assetExts.push('wasm')
// What the brand settles is written into the bundled files, so the builds of different brands share none.
config.cacheVersion = JSON.stringify(extra.brand)
divideScripts()

module.exports = config
