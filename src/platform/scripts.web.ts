declare global {
  var __loadBundleAsync: ((names: string) => Promise<unknown>) | undefined
}

// A part of the app may need other scripts beside its own: the build names them all, in one line.
const load = globalThis.__loadBundleAsync
if (load) globalThis.__loadBundleAsync = names => Promise.all(names.split(' ').map(load))
