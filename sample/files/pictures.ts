/*
 * Draws the sample pictures and returns each as PNG bytes. Portraits, scenes and questions take
 * their variations from a `chance` made from their number, while logo and signature are fixed and
 * `code` depends on its text alone. Every function paints back to front on its own `Canvas`, so
 * moving a call changes what covers what. Positions are shares of the width, also vertically.
 */
import { toQR } from 'toqr'
import { chance } from '../school/chance'
import { Canvas, type Colour, colour, type Point } from './canvas'

const soft = ['#F6D6C9', '#CFE6DF', '#D9D7F1', '#FBE7B8', '#CFE2F3', '#F3CFDD'].map(colour)
const clothes = ['#584064', '#2F7F79', '#C8553D', '#3B6BA5', '#E09F3E', '#7A9E3F'].map(colour)
const skins = ['#C98E62', '#B87A4F', '#DDAA80', '#A56A43'].map(colour)
const dark = colour('#2B211E')
const white = colour('#FFFFFF')

export function portrait(id: number, isChild: boolean, isFemale: boolean) {
  const draw = chance(id * 97)
  for (let turn = 0; turn < 5; turn++) draw.below(9)
  const skin = draw.pick(skins)
  // Darkens the skin for the neck: [201, 142, 98] becomes [177, 125, 86]. The cast is needed
  // because `map` on a tuple returns a plain array.
  const shade = skin.map(part => Math.round(part * 0.88)) as unknown as Colour
  const shirt = draw.pick(clothes)
  const size = isChild ? 0.21 : 0.19
  const y = isChild ? 0.47 : 0.42
  const canvas = new Canvas(320, 320, draw.pick(soft))
  // The hair is painted first so that the neck, ears and face cover its middle and leave a rim;
  // `fringe` later adds the part in front of the forehead.
  if (isFemale) canvas.ellipse(0.5, y + 0.07, size * 1.22, size * 1.55, dark)
  else canvas.ellipse(0.5, y - 0.05, size * 1.08, size * 1.05, dark)
  canvas
    .ellipse(0.5, 1.06, isChild ? 0.31 : 0.38, 0.34, shirt)
    .rectangle(0.44, y + 0.1, 0.12, 0.2, shade)
    .ellipse(0.5, y + 0.3, 0.075, 0.05, shade)
    .ellipse(0.5 - size * 0.98, y + 0.02, 0.03, 0.045, skin)
    .ellipse(0.5 + size * 0.98, y + 0.02, 0.03, 0.045, skin)
    .ellipse(0.5, y, size, size * 1.18, skin)
  // The corners go over the top of the head from left to right and return along the lower edge of
  // the hair. Offsets are mostly multiples of `size`, so the shape fits both child and adult
  // heads.
  const fringe: Point[] = isFemale
    ? [
        [0.5 - size, y - 0.02],
        [0.5 - size * 0.8, y - size * 1.1],
        [0.5, y - size * 1.3],
        [0.5 + size * 0.8, y - size * 1.1],
        [0.5 + size, y - 0.02],
        [0.5 + size * 0.55, y - size * 0.62],
        [0.5, y - size * 0.78],
        [0.5 - size * 0.55, y - size * 0.62],
      ]
    : [
        [0.5 - size * 0.98, y - size * 0.25],
        [0.5 - size * 0.9, y - size],
        [0.5 - size * 0.2, y - size * 1.28],
        [0.5 + size * 0.9, y - size],
        [0.5 + size * 0.98, y - size * 0.25],
        [0.5 + size * 0.7, y - size * 0.6],
        [0.5 - size * 0.5, y - size * 0.68],
      ]
  canvas.polygon(fringe, dark)
  for (const side of [-1, 1]) canvas.ellipse(0.5 + side * size * 0.4, y + 0.015, 0.015, 0.02, dark)
  // A skin-coloured rectangle hides the upper half of the mouth's ellipse, and the lower half is
  // left as a smile.
  return canvas
    .ellipse(0.5, y + size * 0.62, size * 0.3, 0.026, colour('#8E3B2F'))
    .rectangle(0.5 - size * 0.32, y + size * 0.62 - 0.03, size * 0.64, 0.03, skin)
    .png()
}

const skies = [
  ['#BFE3F2', '#FDF3DC'],
  ['#F9D9C2', '#FFF4E3'],
  ['#CDE7D8', '#F7F6E4'],
  ['#D5D3EE', '#FBEFF0'],
].map(sky => sky.map(colour))

/** The school in its garden, at different hours and from different sides. */
export function scene(number: number) {
  const draw = chance(number * 131)
  for (let turn = 0; turn < 4; turn++) draw.below(9)
  // Sky pairs repeat every four numbers, so scene 31 takes index 3. `number` has to be a whole
  // number from 0 up for a pair to be found.
  const [top, bottom] = skies[number % skies.length]
  const canvas = new Canvas(640, 480, top, bottom)
  canvas.ellipse(0.15 + draw.below(60) / 100, 0.15, 0.055, 0.055, colour('#FFD37A'))
  for (const x of [0.2, 0.62, 0.85]) {
    const cloud = x + draw.below(10) / 100 - 0.05
    for (const [dx, r] of [
      [-0.05, 0.024],
      [0, 0.036],
      [0.05, 0.026],
    ]) {
      // The remainder gives each cloud its own height: 0.2 adds 0, 0.62 adds about 0.02 and 0.85
      // about 0.05. It uses `x` rather than the shifted `cloud`, so the sideways shift does not
      // alter the height.
      canvas.ellipse(cloud + dx, 0.12 + (x % 0.2), r * 1.5, r, white)
    }
  }
  canvas.ellipse(0.2, 0.72, 0.5, 0.26, colour('#A9CFA4')).ellipse(0.85, 0.74, 0.55, 0.25, colour('#8FC09A'))
  const wall = draw.pick(['#F2B59B', '#F4E1B8', '#E8C4D2', '#C9DCEB'].map(colour))
  const left = 0.24 + draw.below(22) / 100
  canvas
    .rectangle(left, 0.34, 0.34, 0.24, wall)
    .polygon(
      [
        [left - 0.03, 0.345],
        [left + 0.17, 0.22],
        [left + 0.37, 0.345],
      ],
      colour('#584064'),
    )
    .rectangle(left + 0.14, 0.46, 0.06, 0.12, colour('#6B4A3A'))
    .ellipse(left + 0.17, 0.295, 0.022, 0.022, white)
  // The columns leave a gap between 0.119 and 0.225 for the door, which spans 0.14 to 0.2.
  for (const row of [0.38, 0.48]) {
    for (const column of [0.03, 0.085, 0.225, 0.28]) {
      canvas.rectangle(left + column, row, 0.034, 0.045, colour('#FFF9EC'))
    }
  }
  // Painted after the building so that the grass, whose top reaches 0.56, covers the foot of the
  // wall at 0.58. Trees and children follow, to stand in front of it.
  canvas.ellipse(0.5, 0.82, 0.9, 0.26, colour('#7FB58A'))
  for (let tree = 0; tree < 5; tree++) {
    const x = [0.06, 0.16, 0.8, 0.9, 0.97][tree]
    const height = 0.09 + draw.below(5) / 100
    canvas
      .rectangle(x - 0.007, 0.5, 0.014, 0.12, colour('#7A5A46'))
      .ellipse(x, 0.5 - height / 3, 0.05, height, draw.pick(['#5E9C76', '#4E8A68', '#E8A95B'].map(colour)))
  }
  for (let child = 0; child < 6; child++) {
    const x = 0.14 + child * 0.14 + draw.below(6) / 100
    const y = 0.64 + draw.below(5) / 100
    canvas
      .ellipse(x, y + 0.05, 0.022, 0.038, draw.pick(clothes))
      .ellipse(x, y, 0.019, 0.021, draw.pick(skins))
      .ellipse(x, y - 0.01, 0.02, 0.014, dark)
  }
  return canvas.png()
}

/** A task without words: which of the four cards, A to D, hold as many balls as the shelf? */
export function question(name: string) {
  // "12-34.png" is question 12 with cards 3 and 4 right. Without a second part no card matches the
  // shelf.
  const [id, right = ''] = name.replace('.png', '').split('-')
  const draw = chance(Number(id) * 61)
  const count = 3 + draw.below(4)
  const fill = draw.pick(clothes)
  const canvas = new Canvas(640, 360, white).rectangle(0.2, 0.2, 0.6, 0.012, colour('#7A5A46'))
  const balls = (x: number, y: number, number: number, size: number) => {
    for (let ball = 0; ball < number; ball++) {
      // Centres the row on `x`: three balls of size 0.03 stand at -0.066, 0 and +0.066 from it.
      // The step of 2.2 radii leaves a small gap between neighbours.
      canvas.ellipse(x + (ball - (number - 1) / 2) * size * 2.2, y, size, size, fill)
    }
  }
  // Centre 0.17 plus radius 0.03 makes 0.2, the top of the shelf, so the balls rest on it.
  balls(0.5, 0.17, count, 0.03)
  for (let card = 0; card < 4; card++) {
    const x = 0.14 + card * 0.24
    canvas.rectangle(x - 0.105, 0.33, 0.21, 0.14, soft[card])
    // Wrong cards are off by exactly one and so never equal the shelf: A and C hold one ball
    // fewer, B and D one more.
    balls(x, 0.4, right.includes(String(card + 1)) ? count : count + (card % 2 ? 1 : -1), 0.012)
  }
  return canvas.png()
}

export const logo = () =>
  new Canvas(256, 256, white)
    .ellipse(0.5, 0.5, 0.48, 0.48, colour('#584064'))
    .polygon(
      [
        [0.5, 0.2],
        [0.75, 0.74],
        [0.64, 0.74],
        [0.5, 0.42],
        [0.36, 0.74],
        [0.25, 0.74],
      ],
      white,
    )
    .ellipse(0.5, 0.66, 0.055, 0.055, colour('#FFD37A'))
    .png()

export function signature() {
  const canvas = new Canvas(200, 80, white)
  const ink = colour('#27408B')
  // About 2200 small overlapping dots make one line. The loops drift right by 0.016 per unit of
  // `turn` while their height shrinks from 0.12 to about 0.016.
  for (let turn = 0; turn < 44; turn += 0.02) {
    const height = 0.12 * Math.exp(-turn / 22)
    const x = 0.14 + turn * 0.016 + 0.035 * Math.cos(turn)
    canvas.ellipse(x, 0.2 - height * Math.sin(turn) * Math.cos(turn / 5), 0.005, 0.005, ink)
  }
  return canvas.png()
}

export function code(text: string) {
  const modules = toQR(text)
  const across = Math.sqrt(modules.length)
  // Four empty modules on every side form the quiet zone that QR readers need. With 21 modules
  // across, the picture is 29 * 8 = 232 pixels wide, so each module covers whole pixels and keeps
  // sharp edges.
  const dot = 1 / (across + 8)
  const canvas = new Canvas((across + 8) * 8, (across + 8) * 8, white)
  modules.forEach((isDark, at) => {
    if (isDark)
      canvas.rectangle((4 + (at % across)) * dot, (4 + Math.floor(at / across)) * dot, dot, dot, dark)
  })
  return canvas.png()
}
