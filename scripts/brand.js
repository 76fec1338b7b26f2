const { readdirSync, readFileSync } = require('node:fs')
const { join } = require('node:path')

const folder = join(__dirname, '../brands')
const read = file => JSON.parse(readFileSync(join(folder, file), 'utf8'))

/** An error of the person who writes a brand: where the code stands that found it says nothing to them. */
const mistake = sentence => Object.assign(new Error(sentence), { stack: sentence })

/**
 * The brand that BRAND names, as its file in `brands/` tells it. What can't serve is an error that says why.
 * @returns {{ name: string, sample: boolean, hosts: { main: string }, [field: string]: any }}
 */
function readBrand() {
  const { BRAND = 'sample' } = process.env
  const file = `${BRAND}.json`
  const files = readdirSync(folder)
  if (!files.includes(file)) {
    const names = files.map(name => name.replace('.json', '')).join(', ')
    throw mistake(`There is no brand "${BRAND}" in brands/. Choose one of ${names}.`)
  }
  let brand
  try {
    brand = read(file)
  } catch (failure) {
    throw mistake(`brands/${file} is no valid JSON: ${failure.message}. Mend it there.`)
  }
  const missing = Object.keys(read('sample.json')).filter(field => !(field in brand))
  if (missing.length)
    throw mistake(`brands/${file} lacks ${missing.join(', ')}. See the table of fields in docs/phones.md.`)
  return brand
}

module.exports = { readBrand }
