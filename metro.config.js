const { getDefaultConfig } = require('expo/metro-config')
const { extra } = require('./app.config')
const { divideScripts } = require('./scripts/chunks')

const config = getDefaultConfig(__dirname)
// The reader for QR codes in browsers that have none of their own.
config.resolver.assetExts.push('wasm')
// What the brand settles is written into the bundled files, so the builds of different brands share none.
config.cacheVersion = JSON.stringify(extra.brand)
divideScripts()

// The stack of screens does without this part where React Native has it no more; asking for it in a browser would
// bring all the other parts along.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && context.originModulePath.endsWith('/stack/lib/module/views/InteractionManager.js')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config
