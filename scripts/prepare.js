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

function npm(...parts) {
  return spawnSync('npm', parts, {
    cwd: root,
    shell: process.platform === 'win32',
    stdio: 'pipe',
    encoding: 'utf8',
  })
}

function install() {
  console.log(
    installed
      ? 'Installing the packages that have changed …'
      : 'Installing the packages, once; it takes a minute or two …',
  )
  // Without a network npm would try for minutes, so a small package is asked for first. What an earlier install has
  // left may still be enough.
  const once = ['--silent', '--prefer-online', '--fetch-retries=0', '--fetch-timeout=15000']
  const isOffline = npm('view', 'toqr', 'name', ...once).status !== 0
  // The npm of each Node.js writes the lock file in its own way.
  const how = [
    '--no-save',
    '--no-audit',
    '--no-fund',
    '--loglevel=error',
    ...(isOffline ? ['--offline'] : []),
  ]
  const { status, stderr } = npm(installed ? 'install' : 'ci', ...how)
  if (status === 0) return
  if (isOffline)
    giveUp('The packages could not be fetched: no network. Connect to it and run the same command again.')
  console.error(stderr)
  giveUp('The packages could not be installed; npm says why above.')
}

if (!installed || Object.keys(wanted).some(isMissing)) install()
