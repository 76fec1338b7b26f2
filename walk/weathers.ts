/** What the calls of a screen meet, as the sample school's controls take it. */
export const weathers = {
  fair: undefined,
  empty: { as: 'empty' },
  refused: { as: 'refuse' },
  dropped: { as: 'drop' },
  slow: { delay: 3000 },
  broken: { as: '500' },
  'signed-out': { as: '401' },
  sparse: { as: 'sparse' },
} satisfies Record<string, object | undefined>

export type Weather = keyof typeof weathers
