/** What the calls of a screen meet, as the sample school's controls take it. */
export const weathers = {
  fair: undefined,
  empty: { as: 'empty' },
  sparse: { as: 'sparse' },
  nulls: { as: 'nulls' },
  texts: { as: 'texts' },
  refused: { as: 'refuse' },
  dropped: { as: 'drop' },
  // Longer than any pause that a screen makes by itself before it asks or tells.
  slow: { delay: 1200 },
  broken: { as: '500' },
  silent: { as: 'hang' },
  'signed-out': { as: '401' },
} satisfies Record<string, object | undefined>

export type Weather = keyof typeof weathers

/** In these every call succeeds: only what the replies hold is different. */
export const mild = ['empty', 'sparse', 'nulls', 'texts'] as const
