/** Packages that Node can't read as they come, beside those that the preset knows. */
const untranslated = ['@native-html', '@jsamr', 'stringify-entities', 'character-entities']

/** A preset's `transformIgnorePatterns`, with these packages translated too. */
module.exports = patterns =>
  patterns.map(pattern => pattern.replace('(?!(', `(?!(${untranslated.join('|')}|`))
