const { basename } = require('node:path')
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks')
const naming = require('@expo/metro-config/build/serializer/computeChunkFilenames')

/** The code of the window follows the start, which must not wait for it. */
const isWindow = chunk => basename(chunk.name) === 'Window.tsx'

/** Half of the start's code. In a script of its own it is read on one thread, while another reads the rest. */
const isHalf = ({ path }) => basename(path) === 'react-dom-client.production.js'

/** What so many screens share comes with the window; what fewer share comes again with each of them. */
const many = 12

/**
 * Browsers get the app in pieces. Expo puts all that two screens share into one script, and has that one loaded
 * before anything shows: with hundreds of screens that is most of the app. Here the page itself loads the start
 * only, and each piece names the ones that it needs besides itself.
 */
function divideScripts() {
  const nameChunks = naming.precomputeChunkFilenames
  naming.precomputeChunkFilenames = parts => {
    const common = [...parts.chunks].find(({ name }) => name === '/__common.js')
    if (common) divide(common, parts)
    return nameChunks(parts)
  }

  const pathsOf = Chunk.prototype.getComputedPathsForAsyncDependencies
  Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, filenames) {
    const paths = pathsOf.call(this, chunksByPath, filenames)
    for (const module in paths) {
      const needed = [...(chunksByPath.get(module).needs ?? [])].filter(chunk => chunk !== this)
      paths[module] = [...needed.map(chunk => `/${filenames.get(chunk)}`), paths[module]].join(' ')
    }
    return paths
  }

  const serialize = Chunk.prototype.serializeToAssetsAsync
  Chunk.prototype.serializeToAssetsAsync = async function (...options) {
    const assets = await serialize.apply(this, options)
    if (this.getPlatform() !== 'web') return assets
    readAhead(assets)
    return isWindow(this) ? [...assets, hintAt(assets[0].filename)] : assets
  }
}

/** Has browsers read all functions of a script while it comes, on a thread beside the one that draws. */
function readAhead([script, map]) {
  script.source = `//# allFunctionsCalledOnLoad\n${script.source}`
  if (!map) return
  const { mappings, ...rest } = JSON.parse(map.source)
  map.source = JSON.stringify({ ...rest, mappings: `;${mappings}` })
}

/** The page itself asks for the window's script, so that it comes while the start still runs. */
const hintAt = file => ({
  type: 'css-external',
  metadata: {},
  filename: file,
  source: `<link rel="preload" as="script" href="/${file}" fetchpriority="low">`,
})

function divide(common, { chunks, chunksByPath }) {
  const pieces = [...chunks].filter(({ isAsync, sealed }) => isAsync && !sealed)
  const window = pieces.find(isWindow)
  const users = new Map([...common.deps].map(module => [module, []]))
  for (const piece of pieces) {
    piece.needs = new Set()
    for (const module of reachOf(piece)) users.get(module)?.push(piece)
  }
  for (const [module, all] of users) {
    const owners = all.length < many && !all.includes(window) ? all : [window]
    for (const owner of owners) owner.deps.add(module)
    for (const piece of all) if (!owners.includes(piece)) piece.needs.add(window)
    if (chunksByPath.get(module.path) === common) chunksByPath.set(module.path, owners[0])
  }
  // The page itself loads the common script, before the start's.
  const start = [...chunks].find(({ isEntry }) => isEntry)
  common.deps = new Set([...start.deps].filter(isHalf))
  for (const module of common.deps) {
    start.deps.delete(module)
    chunksByPath.set(module.path, common)
  }
}

/** All that a piece runs at once, wherever it lies. */
function reachOf({ entries, graph }) {
  const reach = new Set(entries)
  for (const module of reach)
    for (const { absolutePath, data } of module.dependencies.values()) {
      const next = !data.data.asyncType && graph.dependencies.get(absolutePath)
      if (next) reach.add(next)
    }
  return reach
}

module.exports = { divideScripts }
