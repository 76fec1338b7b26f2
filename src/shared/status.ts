interface Shades {
  /** Texts and small marks, on white, on the screen's ground or on `tint`. */
  ink: string
  /** Dots, bars, rings and whatever else is filled; too light for texts. */
  fill: string
  /** The ground of a badge or a note. */
  tint: string
}

/** The colours that say how something stands. They are the same in every school. */
export const StatusColors = {
  /** Paid, present, approved, active. */
  good: { ink: '#0B7552', fill: '#25B67F', tint: '#E1F6ED' },
  /** Pending, late, partly done. */
  waiting: { ink: '#8A5A00', fill: '#F2B124', tint: '#FFF3D6' },
  /** Overdue, absent, rejected, failed. */
  bad: { ink: '#C4262E', fill: '#FF575F', tint: '#FFE9EA' },
  /** Draft, closed, inactive, not marked. */
  neutral: { ink: '#5B5B5B', fill: '#A7A7A7', tint: '#ECEDF0' },
} as const satisfies Record<string, Shades>

export type Status = keyof typeof StatusColors

/** How keen a family is on a place. */
export const LeadColors = { Cold: '#111DFF', Warm: '#FEA502', Hot: '#FD5860' }
