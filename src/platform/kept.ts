/** A browser has one storage for everything: these keys stand for what a phone keeps elsewhere, so no clearing reaches them. */
const mark = 'kept.'
export const kept = (key: string) => mark + key
export const isKept = (key: string) => key.startsWith(mark)
