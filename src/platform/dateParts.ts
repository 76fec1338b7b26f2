/** The day of one date at the time of another, to the minute. */
export function withTimeOf(day: Date, time: Date) {
  const joined = new Date(day)
  joined.setHours(time.getHours(), time.getMinutes(), 0, 0)
  return joined
}

/** The date itself, or the limit that it has passed. */
export const between = (date: Date, earliest?: Date, latest?: Date) =>
  earliest && date < earliest ? earliest : latest && date > latest ? latest : date
