import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const source = join(__dirname, '../src')

/** How the errors begin that the app itself writes to the console. */
const beginnings = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter(file => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .flatMap(file => [
    ...readFileSync(join(source, file), 'utf8').matchAll(/console\.error\(\s*(['"`])(.+?)\1/g),
  ])
  .map(([, , text]) => text)

/** Tells what the code means to write, and what a browser says of a failed request, from errors nobody expected. */
export const isMeant = (text: string) =>
  text.startsWith('Failed to load resource') || beginnings.some(beginning => text.startsWith(beginning))
