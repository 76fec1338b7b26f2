/*
 * Turns the name of a shop article into a PNG of 300 by 300 pixels. `goods` splits the name, makes
 * a canvas in the chosen ground colour and hands it to a function from `drawings`, which paints
 * back to front and returns the same canvas for encoding.
 */
import { Canvas, colour, type Point } from './canvas'

const [white, plum, teal, amber, rust] = ['#FFFFFF', '#584064', '#2F7F79', '#E09F3E', '#C8553D'].map(colour)
const grounds = ['#F6E9E2', '#E4F1ED', '#E9E8F7', '#FCF2DA'].map(colour)

/** Corners written as one row of numbers: x, y, x, y. */
const corners = (...places: number[]) =>
  Array.from({ length: places.length / 2 }, (_, at): Point => [places[2 * at], places[2 * at + 1]])

/** An outline whose right half mirrors the given left one. */
const mirrored = (left: Point[]) => [...left, ...left.map(([x, y]): Point => [1 - x, y]).reverse()]

const drawings: Record<string, (canvas: Canvas) => Canvas> = {
  // The left half runs from the collar down to the hem and its mirror comes back up, so the
  // outline does not cross itself: the first corner (0.36, 0.22) returns last as (0.64, 0.22).
  shirt: canvas =>
    canvas
      .polygon(mirrored(corners(0.36, 0.22, 0.14, 0.38, 0.22, 0.5, 0.32, 0.44, 0.32, 0.8)), teal)
      .polygon(corners(0.41, 0.22, 0.59, 0.22, 0.5, 0.35), white),
  trousers: canvas =>
    canvas
      .polygon(mirrored(corners(0.34, 0.18, 0.28, 0.82, 0.44, 0.82, 0.5, 0.4)), plum)
      .rectangle(0.34, 0.18, 0.32, 0.05, amber),
  bottle: canvas =>
    canvas
      .ellipse(0.5, 0.38, 0.13, 0.1, rust)
      .rectangle(0.37, 0.38, 0.26, 0.44, rust)
      .rectangle(0.43, 0.19, 0.14, 0.1, plum)
      .rectangle(0.37, 0.52, 0.26, 0.12, white),
  bag: canvas =>
    canvas
      .ellipse(0.5, 0.42, 0.23, 0.22, plum)
      .rectangle(0.27, 0.42, 0.46, 0.38, plum)
      .rectangle(0.35, 0.54, 0.3, 0.19, amber),
  book: canvas =>
    canvas
      .rectangle(0.28, 0.2, 0.44, 0.6, amber)
      .rectangle(0.28, 0.2, 0.06, 0.6, rust)
      .rectangle(0.41, 0.32, 0.24, 0.12, white),
  socks: canvas =>
    canvas
      .polygon(corners(0.46, 0.2, 0.68, 0.2, 0.68, 0.64, 0.4, 0.82, 0.28, 0.68, 0.46, 0.54), plum)
      .rectangle(0.46, 0.25, 0.22, 0.04, white),
  box: canvas =>
    canvas
      .rectangle(0.22, 0.42, 0.56, 0.32, teal)
      .rectangle(0.19, 0.32, 0.62, 0.11, plum)
      .rectangle(0.45, 0.38, 0.1, 0.12, amber),
  chart(canvas) {
    // Five rows, 0.14 apart, whose teal bars grow from 0.28 to 0.6 wide.
    for (let size = 0; size < 5; size++)
      canvas
        .rectangle(0.12, 0.16 + size * 0.14, 0.12, 0.1, plum)
        .rectangle(0.28, 0.16 + size * 0.14, 0.28 + size * 0.08, 0.1, teal)
    return canvas
  },
}

/** A thing of the school's shop, named like "shirt-2": its drawing, and the ground that it lies on. */
export function goods(name: string) {
  const [drawing, ground] = name.split('-')
  // `parseInt` stops at the first non-digit, so "2.png" reads as 2. Numbers past the list wrap
  // round, 5 giving the second ground, and a name without a number gives NaN, finds no ground and
  // gets white.
  const canvas = new Canvas(300, 300, grounds[Number.parseInt(ground, 10) % grounds.length] ?? white)
  // A drawing that the table lacks, as in "hat-1", becomes the box.
  return (drawings[drawing] ?? drawings.box)(canvas).png()
}
