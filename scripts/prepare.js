// Runs before anything is installed, on whatever Node.js there is: nothing here is younger than Node.js 14.
const { spawnSync } = require('node:child_process')
const { readFileSync } = require('node:fs')
const { join } = require('node:path')

const root = join(__dirname, '..')

function giveUp(sentence) {
  console.error(`\n${sentence}\n`)
  process.exit(1)
}

const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19))
  giveUp(`This needs Node.js 20.19 or newer, and here is ${process.version}. Get it from https://nodejs.org`)

function packagesIn(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8')).packages
  } catch {
    return undefined
  }
}
const wanted = packagesIn('package-lock.json')
const installed = packagesIn('node_modules/.package-lock.json')

function isMissing(name) {
  const { optional, devOptional, version } = wanted[name]
  // Optional packages are for other machines.
  if (!name || optional || devOptional) return false
  return !installed[name] || installed[name].version !== version
}

function install() {
  console.log(installed ? 'Installing the packages that have changed …' : 'Installing the packages, once …')
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error', '--fetch-retry-mintimeout=2000']
  const npm = spawnSync('npm', [installed ? 'install' : 'ci', ...quiet], {
    cwd: root,
    shell: process.platform === 'win32',
    stdio: ['ignore', 'inherit', 'pipe'],
    encoding: 'utf8',
  })
  if (npm.status === 0) return
  if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH|ENOTCACHED/.test(npm.stderr))
    giveUp('The packages could not be fetched: no network. Connect to it and run the same command again.')
  console.error(npm.stderr)
  giveUp('The packages could not be installed; npm says why above.')
}

if (!installed || Object.keys(wanted).some(isMissing)) install()
