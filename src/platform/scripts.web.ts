declare global {
  var __loadBundleAsync: ((names: string) => Promise<unknown>) | undefined
}

/** Has the browser fetch a script without running it. */
function fetchAhead(script: string) {
  const link = document.createElement('link')
  Object.assign(link, { rel: 'preload', as: 'script', href: script })
  document.head.append(link)
}

// A part of the app may need other scripts beside its own: the build names all of them, its own last. They run
// first: a part that is asked for without them fails for good.
const load = globalThis.__loadBundleAsync
if (load)
  globalThis.__loadBundleAsync = async names => {
    const needed = names.split(' ')
    const own = needed.pop() as string
    if (needed.length) fetchAhead(own)
    await Promise.all(needed.map(load))
    return load(own)
  }
