const brand = require(`./brands/${process.env.BRAND ?? 'sample'}.json`)

// Only a build that speaks to the sample school opens screens from its address: no other one holds that code.
process.env.EXPO_PUBLIC_SAMPLE = brand.sample ? '1' : ''

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: brand.name,
  slug: brand.slug,
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  web: { output: 'single', themeColor: brand.color },
  extra: { brand },
}
