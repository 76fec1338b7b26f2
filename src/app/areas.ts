import type { AnyArea } from './routes'
import { sides } from './sides/routes'

/** The areas' own tables of routes, found by their file name: a new screen touches no common list. */
const files = require.context('../screens', true, /\/routes\.ts$/)
export const areas: AnyArea[] = [sides, ...files.keys().map(key => (files(key) as { area: AnyArea }).area)]
