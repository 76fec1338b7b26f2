import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { AnyArea } from '@/app/routes'
import { sides } from '@/app/sides/routes'

// The bundler finds the areas by their file name; here the folder is read instead.
const screens = join(__dirname, '../src/screens')
export const areas: AnyArea[] = [
  sides,
  ...readdirSync(screens).map(folder => (require(`${screens}/${folder}/routes`) as { area: AnyArea }).area),
]
