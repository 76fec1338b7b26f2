/*
 * Keeps plain entries in the page's `localStorage`. The secure entries lie there too, under their
 * `kept` names, so `clear` passes those over.
 */
import { isKept } from './kept'

export const get = async (key: string) => localStorage.getItem(key)
export const set = async (key: string, text: string) => localStorage.setItem(key, text)
export const remove = async (key: string) => localStorage.removeItem(key)

export async function clear() {
  // `Object.keys` lists the names beforehand, so removing entries on the way skips none.
  for (const key of Object.keys(localStorage)) if (!isKept(key)) localStorage.removeItem(key)
}
