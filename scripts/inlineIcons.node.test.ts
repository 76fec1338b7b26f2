/**
 * Compiles one-line sources with Babel and looks for the drawing itself in the output, or for the
 * error that stops the build.
 */
const { transformSync } = require('@babel/core')
const { mdiBell } = require('@mdi/js')

// With the project's own configuration, as the bundler reads it.
const build = (source: string): string => transformSync(source, { filename: 'icons.ts' }).code

test.each([
  "import * as mdi from '@mdi/js'; export const bell = mdi.mdiBell",
  "import { mdiBell as drawing } from '@mdi/js'; export const bell = drawing",
])('only the drawing is left of: %s', source => {
  expect(build(source)).toContain(mdiBell)
  expect(build(source)).not.toContain('@mdi/js')
})

// Each ends without a drawing: the first name is not in the package, a computed one is not read,
// and a call's argument has no property after it.
test.each(['mdi.mdiNoSuchThing', 'mdi[name]', 'Object.keys(mdi)'])('%s stops the build', use => {
  expect(() => build(`import * as mdi from '@mdi/js'; export const icon = ${use}`)).toThrow('name of an icon')
})
