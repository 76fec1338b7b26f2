/*
 * Runs the chosen measurements and prints their figures as one table. The phone part works alone
 * and comes first; the others share one browser and one rig, in a fixed order, with the school
 * reset before each. Unless told otherwise, both apps are built before the browser opens. Only a
 * run of all parts replaces the last results in the docs.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { cpus } from 'node:os'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { openBrowser } from '../scripts/browser'
import { giveUp } from '../scripts/lib'
import type { Figure } from './figure'
import { album, marks, recipients, register, student, thread } from './heaviest'
import { list, menu, start, store } from './measures'
import { phone } from './phone/measure'
import { build, Rig } from './rig'

const measures = { start, store, list, menu, register, marks, student, recipients, thread, album }
/**
 * "phone" is kept out of measures because it takes no rig and needs neither build nor browser.
 */
const allParts = ['phone', ...Object.keys(measures)]

const usage = `npm run bench -- [options] [part …]
  Builds the app as it is released, measures it on a processor slowed down four times, and keeps the figures
  in docs/performance.md. Parts: ${allParts.join(', ')}; a part alone is only printed.
  "phone" counts the code that an Android start runs; it needs no build and no quiet machine.
  --runs 7     how often each thing is measured; the median counts
  --no-build   measures what the last run has built`

const { values, positionals: parts } = parseArgs({
  allowPositionals: true,
  options: {
    runs: { type: 'string', default: '7' },
    'no-build': { type: 'boolean' },
    help: { type: 'boolean' },
  },
})

/**
 * The last column has no title; it holds the verdict.
 */
const header = ['what', 'measured', 'against', 'ratio', 'goal', '']

function table(figures: Figure[]) {
  // A figure without a goal gets an empty verdict. One with a goal but no isMet would read
  // "missed".
  const rows = [
    header,
    ...figures.map(({ what, measured, against = '', ratio, goal = '', isMet }) => [
      what,
      measured,
      against,
      ratio?.toFixed(2) ?? '',
      goal,
      goal && (isMet ? '✓' : 'missed'),
    ]),
  ]
  // Each column is as wide as its longest cell, the header included, so the Markdown also lines up
  // as plain text.
  const widths = header.map((_, column) => Math.max(...rows.map(row => row[column].length)))
  const line = (cells: string[]) => `| ${cells.map((cell, at) => cell.padEnd(widths[at])).join(' | ')} |`
  return [line(rows[0]), line(widths.map(width => '-'.repeat(width))), ...rows.slice(1).map(line)].join('\n')
}

/** Puts the figures in the place of the last ones. */
function keep(figures: string) {
  const file = join(__dirname, '../docs/performance.md')
  // All from this heading to the end of the file is replaced, so text added below it is lost at
  // the next full run. Without the heading the whole file stays and the section is appended.
  const [before] = readFileSync(file, 'utf8').split('\n## The last run')
  const machine = `${cpus().length} × ${cpus()[0].model}`
  const date = new Date().toISOString().slice(0, 10)
  writeFileSync(file, `${before}\n## The last run\n\n${date}, ${machine}\n\n${figures}\n`)
}

async function inBrowser(names: (keyof typeof measures)[]) {
  if (!values['no-build']) {
    console.log('Building the app, and an empty one to compare with …')
    await build('empty')
    await build('app')
  }
  const browser = await openBrowser()
  const rig = new Rig(browser, Number(values.runs))
  await rig.start()
  const figures: Figure[] = []
  for (const name of names) {
    console.log(`Measuring: ${name} …`)
    // Measures change the school, for example by admitting students, so each one starts from a
    // reset.
    await rig.control('reset', {})
    figures.push(...(await measures[name](rig)))
  }
  await browser.close()
  return figures
}

async function main() {
  if (values.help || parts.some(part => !allParts.includes(part))) giveUp(usage)
  // No part named means all of them, and that is also the condition for keeping the result below.
  const isWanted = (part: string) => !parts.length || parts.includes(part)
  const figures: Figure[] = []
  if (isWanted('phone')) {
    console.log('Measuring: phone …')
    figures.push(...(await phone()))
  }
  // The order comes from measures, not from the command line: "album start" still measures start
  // first.
  const names = (Object.keys(measures) as (keyof typeof measures)[]).filter(isWanted)
  if (names.length) figures.push(...(await inBrowser(names)))
  const result = table(figures)
  console.log(`\n${result}`)
  if (!parts.length) keep(result)
  // Ends the process even if something, such as a server of the rig, would still keep it running.
  process.exit(0)
}

main()
