const brand = require(`./brands/${process.env.BRAND ?? 'sample'}.json`)

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: brand.name,
  slug: brand.slug,
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  web: { output: 'single' },
  extra: { brand },
}
