// Compiles everything with Expo's preset plus the icon-inlining plugin; cache.forever() makes
// Babel evaluate this function once per process.
module.exports = api => {
  api.cache.forever()
  return { presets: ['babel-preset-expo'], plugins: ['./scripts/inlineIcons.js'] }
}
