import { kept } from './kept'

// A browser has no safer place than the page's own storage.
export const get = async (key: string) => localStorage.getItem(kept(key))
export const set = async (key: string, text: string) => localStorage.setItem(kept(key), text)
export const remove = async (key: string) => localStorage.removeItem(kept(key))
/** Nothing outlasts an installation here: a browser forgets all of a page's storage at once. */
export const clear = async () => {}
