import { mkdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { giveUp } from '../../scripts/lib'
import { tool } from '../../scripts/steps'
import type { Figure } from '../figure'

const root = join(__dirname, '../..')
const folder = join(root, 'dist-bench/phone')

/** What had run when the app had its first screens only, with the packages of Expo 57. */
const pages = [
  { account: 'guest', name: 'the guests’ front page', first: { modules: 1451, bytes: 4_433_000 } },
  { account: 'parent', name: 'a parent’s home', first: { modules: 1563, bytes: 4_674_000 } },
]

const inWords = ({ modules, bytes }: { modules: number; bytes: number }) =>
  `${modules} modules, ${(bytes / 1000).toFixed(0)} kB`

/** Counts, and times nothing: the figures are the same on a busy machine. */
export async function phone(): Promise<Figure[]> {
  mkdirSync(folder, { recursive: true })
  const figures: Figure[] = []
  for (const { account, name, first } of pages) {
    const options = ['--config', join(__dirname, 'jest.config.js'), '--runInBand', '--forceExit']
    const settings = { BENCH_ACCOUNT: account, BENCH_FOLDER: folder }
    const trouble = await tool(join(root, 'node_modules/jest/bin/jest.js'), options, settings)
    if (trouble) giveUp(trouble)
    const sizes = Object.values<number>(JSON.parse(readFileSync(join(folder, `${account}.json`), 'utf8')))
    const now = { modules: sizes.length, bytes: sizes.reduce((sum, size) => sum + size) }
    const ratio = Math.max(now.modules / first.modules, now.bytes / first.bytes)
    figures.push({
      what: `Code that has run on Android at ${name}`,
      measured: inWords(now),
      against: `${inWords(first)}, at first`,
      ratio,
      goal: 'at most 1.1 times',
      isMet: ratio <= 1.1,
    })
  }
  return figures
}
