/*
 * Paints flat coloured shapes into a byte array and encodes the result as a PNG. `Canvas` holds
 * three bytes per dot, with `FINE` dots to a pixel in each direction. Ellipse, rectangle and
 * polygon are each reduced to a bounding box and an inside test, which `fill` applies dot by dot.
 * Later shapes overwrite earlier ones, so the order of calls is the stacking order. Shape methods
 * return the canvas for chaining, and `png` ends the chain by averaging dots into pixels.
 */
import { crc32, deflateSync } from 'node:zlib'

export type Colour = readonly [red: number, green: number, blue: number]
export type Point = readonly [x: number, y: number]

/**
 * Takes "#" and six hex digits: "#E09F3E" loses its "#" and becomes [224, 159, 62].
 */
export function colour(hex: string): Colour {
  const value = Number.parseInt(hex.slice(1), 16)
  return [value >> 16, (value >> 8) & 255, value & 255]
}

/** How many dots a pixel is drawn with in each direction; their mean smooths the edges. */
const FINE = 2

/** A picture of plain shapes; places and sizes are shares of its width. */
export class Canvas {
  private readonly dots: Uint8Array
  private readonly across: number
  private readonly down: number

  constructor(
    private readonly width: number,
    private readonly height: number,
    top: Colour,
    bottom = top,
  ) {
    this.across = width * FINE
    this.down = height * FINE
    this.dots = new Uint8Array(this.across * this.down * 3)
    for (let y = 0; y < this.down; y++) {
      const share = y / this.down
      // The share stays below 1, so the last row stops just short of `bottom`. When `bottom` is
      // left out it equals `top`, and the ground is one flat colour.
      const row = top.map((part, index) => part + (bottom[index] - part) * share)
      for (let x = 0; x < this.across; x++) this.dots.set(row, (y * this.across + x) * 3)
    }
  }

  ellipse(x: number, y: number, radiusX: number, radiusY: number, fill: Colour) {
    return this.fill(
      [x - radiusX, y - radiusY, x + radiusX, y + radiusY],
      (px, py) => ((px - x) / radiusX) ** 2 + ((py - y) / radiusY) ** 2 <= 1,
      fill,
    )
  }

  rectangle(x: number, y: number, width: number, height: number, fill: Colour) {
    return this.fill([x, y, x + width, y + height], () => true, fill)
  }

  polygon(points: Point[], fill: Colour) {
    const xs = points.map(([x]) => x)
    const ys = points.map(([, y]) => y)
    const isInside = (px: number, py: number) => {
      let inside = false
      points.forEach(([x, y], index) => {
        // For index 0 the `||` picks the length, so the first corner is joined to the last one and
        // the outline closes itself.
        const [lastX, lastY] = points[(index || points.length) - 1]
        // Even-odd rule: each edge crossed to the right of the point flips the answer. A level
        // edge fails the first test, so the division by `lastY - y` never meets zero.
        if (y > py !== lastY > py && px < ((lastX - x) * (py - y)) / (lastY - y) + x) inside = !inside
      })
      return inside
    }
    return this.fill([Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)], isInside, fill)
  }

  private fill(box: number[], isInside: (x: number, y: number) => boolean, fill: Colour) {
    // Both axes are scaled by `across` because heights are shares of the width too: on a 640 by
    // 480 canvas the lower edge lies at 0.75.
    const [left, top, right, bottom] = box.map(part => Math.round(part * this.across))
    // Shapes may hang over the edge. Without these limits a dot past the right side would land in
    // the next row, and one outside the array would make `set` throw.
    for (let y = Math.max(0, top); y < Math.min(this.down, bottom); y++) {
      for (let x = Math.max(0, left); x < Math.min(this.across, right); x++) {
        if (isInside((x + 0.5) / this.across, (y + 0.5) / this.across)) {
          this.dots.set(fill, (y * this.across + x) * 3)
        }
      }
    }
    return this
  }

  png() {
    const { width, height } = this
    // Each row starts with one filter byte, left at 0 for "no filter", hence the `1 +` in every
    // offset.
    const rows = Buffer.alloc(height * (1 + width * 3))
    for (let y = 0; y < height; y++) {
      for (let at = 0; at < width * 3; at++) {
        rows[y * (1 + width * 3) + 1 + at] = this.mean(Math.floor(at / 3), y, at % 3)
      }
    }
    const header = Buffer.alloc(13)
    header.writeUInt32BE(width, 0)
    header.writeUInt32BE(height, 4)
    // Eight bits a channel and colour type 2, plain RGB; the last three header bytes stay 0.
    header.set([8, 2], 8)
    return Buffer.concat([
      Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', Buffer.alloc(0)),
    ])
  }

  private mean(x: number, y: number, part: number) {
    let total = 0
    for (let row = 0; row < FINE; row++) {
      for (let column = 0; column < FINE; column++) {
        total += this.dots[((y * FINE + row) * this.across + x * FINE + column) * 3 + part]
      }
    }
    return Math.round(total / FINE ** 2)
  }
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data])
  const [size, check] = [Buffer.alloc(4), Buffer.alloc(4)]
  // The length counts the data alone, while the checksum covers the type and the data.
  size.writeUInt32BE(data.length)
  check.writeUInt32BE(crc32(body))
  return Buffer.concat([size, body, check])
}
