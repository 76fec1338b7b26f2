/** The steps of every gap, margin and padding, in points. Where a drawing names another size, the nearest serves. */
export const Space = {
  /** Between the lines of one row. */
  tiny: 4,
  /** Between a mark and its text; between chips. */
  small: 8,
  /** Between cards; between a picture and what stands beside it. */
  medium: 12,
  /** The edge of a screen and the inside of a card; between fields. */
  large: 16,
  /** Between the sections of a screen. */
  huge: 24,
} as const

/** The roundness of corners, in points. */
export const Radius = {
  /** A thumbnail, a chip, a box inside a card. */
  small: 8,
  /** A button, a field. */
  medium: 12,
  card: 15,
  /** The upper corners of what slides in from the bottom. */
  sheet: 30,
  /** A pill or a circle, whatever its size. */
  round: 999,
} as const
