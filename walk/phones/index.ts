/*
 * Turns the command line into a Jest run in this same process and exits with 0 only if that run
 * succeeded.
 */
import { join } from 'node:path'
import { runCLI } from 'jest'
import { giveUp, readOptions } from '../../scripts/lib'

const usage = `npm run walk:phones -- [options] [Route …]
  Opens every screen as Android and iOS run it; with names, only the routes that have one of them.
  --on ios   one system: android, ios`

const { values, positionals: names } = readOptions({
  allowPositionals: true,
  options: { on: { type: 'string' }, help: { type: 'boolean' } },
})
if (values.help || (values.on && !['android', 'ios'].includes(values.on))) giveUp(usage)

// Must come before runCLI: the workers inherit this environment, and everyRoute.ts splits the
// names at blanks as soon as it is loaded.
Object.assign(process.env, { NODE_ENV: 'test', WALK_ROUTES: names.join(' ') })
const config = join(__dirname, 'jest.config.js')
const options = {
  $0: 'jest',
  _: names.length ? ['(routes|small).phone'] : [],
  config,
  selectProjects: values.on ? [values.on] : undefined,
  maxWorkers: names.length ? 2 : '50%',
  verbose: false,
}
runCLI(options, [config]).then(({ results }) => process.exit(results.success ? 0 : 1))
