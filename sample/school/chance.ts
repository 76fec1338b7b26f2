/** Chance that falls the same way at every start. */
export function chance(seed: number) {
  let state = seed
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    // `>>> 0` reads the signed 32-bit mix as unsigned, so dividing by 2^32 gives at least 0 and
    // less than 1, and `below` stays under a positive `end`.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296
  }
  const below = (end: number) => Math.floor(next() * end)
  return {
    below,
    pick: <Item>(items: readonly Item[]) => items[below(items.length)],
    falls: (share: number) => next() < share,
  }
}
