/*
 * Defines the shop's products and kits and prices a kit. openProducts makes the catalogue, and
 * openKits builds kits that refer to those same product objects, so it needs the complete list in
 * its original order. priceOfKit multiplies by 100 plus the tax percentage and divides the whole
 * sum by 100 at the end, so fractions are rounded only once.
 */
import { sum } from './money'

/** All prices here are in paise. */
export interface Option {
  id: number
  name: string
  /**
   * The full price of one piece and not a surcharge: unitPriceOf in the shop takes the colour's
   * price, else the size's, else the product's, and adds nothing up.
   */
  price: number
  /** Its colours, where there is a second choice to make. */
  colours?: Option[]
}

export interface Product {
  id: number
  title: string
  description: string
  pictures: string[]
  price: number
  /** In percent; it is added only within a kit. */
  tax: number
  least: number
  sizes: Option[]
  hasChart?: boolean
  isForStudents?: boolean
}

export interface Kit {
  id: number
  title: string
  description: string
  picture: string
  /**
   * The order matters, since priceOfKit and the shop's place match a list of chosen sizes to these
   * entries by position.
   */
  contents: { product: Product; quantity: number }[]
}

const pictureOf = (drawing: string, ground: number) => `/files/goods/${drawing}-${ground}.png`
export const sizeChart = pictureOf('chart', 2)

const described = (first: string) =>
  `<p>${first}</p><ul><li>Chosen by <b>Alpha School</b></li><li>Handed out in the classroom within a week</li></ul><p>See <a href="https://example.com/exchanges">how to exchange it</a>.</p>`

/**
 * Product 1 at 35,000 gets the ids 11 to 14 and the prices 35,000, 37,500, 40,000 and 42,500. An
 * eleventh size would take the id of the next product's first.
 */
const sized = (id: number, price: number, names: string[], step = 2500): Option[] =>
  names.map((name, at) => ({ id: id * 10 + at + 1, name, price: price + at * step }))

/**
 * Size 43 at 29,000 gets the colours 431 to 433, at 29,000, 30,000 and 31,000.
 */
const inHouseColours = (size: Option): Option => ({
  ...size,
  colours: ['Red', 'Green', 'Blue'].map((name, at) => ({
    id: size.id * 10 + at + 1,
    name,
    price: size.price + at * 1000,
  })),
})

export function openProducts(): Product[] {
  const product = (
    id: number,
    title: string,
    drawing: string,
    price: number,
    text: string,
    rest?: Partial<Product>,
  ) => ({
    id,
    title,
    description: described(text),
    pictures: [pictureOf(drawing, id)],
    price,
    tax: 0,
    least: 1,
    sizes: [],
    ...rest,
  })
  // Each id must equal the place in this list plus one, because openKits and the shop look
  // products up by id minus one.
  return [
    product(
      1,
      'School Shirt',
      'shirt',
      35_000,
      'Soft <b>cotton</b>, with the school’s crest on its pocket.',
      {
        pictures: [pictureOf('shirt', 1), pictureOf('shirt', 2)],
        sizes: sized(1, 35_000, ['24', '26', '28', '30']),
        hasChart: true,
        tax: 5,
      },
    ),
    product(2, 'Water Bottle', 'bottle', 18_000, '<b>Steel</b>, 500 ml, and it never leaks into a bag.', {
      tax: 18,
    }),
    product(3, 'School Bag', 'bag', 65_000, 'Light and <b>waterproof</b>, with padded straps.', {
      isForStudents: true,
    }),
    product(4, 'House T-Shirt', 'shirt', 24_000, 'For sports days, in the colour of the <b>house</b>.', {
      sizes: sized(4, 24_000, ['S', 'M', 'L']).map(inHouseColours),
    }),
    product(5, 'Socks', 'socks', 7500, 'Sold from <b>two pairs</b> on, as one is always in the wash.', {
      least: 2,
    }),
    product(6, 'Notebook', 'book', 3330, '<b>Four-lined</b>, 120 pages, for the first years of writing.'),
    product(7, 'Trousers', 'trousers', 42_000, 'With an <b>elastic</b> waist and strengthened knees.', {
      sizes: sized(7, 42_000, ['Short', 'Regular', 'Long']),
      tax: 5,
    }),
    product(8, 'Name Labels', 'box', 6000, 'Forty labels to <b>iron on</b>, printed with the child’s name.', {
      pictures: [],
    }),
    product(9, 'Lunch Box', 'box', 29_950, 'Three <b>compartments</b> and a lid that small hands can open.'),
    product(10, 'School Diary', 'book', 12_000, 'A page for each day, with the year’s <b>calendar</b>.'),
    product(11, 'Crayon Box', 'box', 9950, '24 <b>non-toxic</b> colours that wash out of clothes.', {
      tax: 5,
    }),
    product(12, 'Drawing Book', 'book', 8000, 'Forty <b>thick</b> sheets that take water colours.'),
  ]
}

const grades = [
  'Nursery',
  'LKG',
  'UKG',
  ...'I II III IV V VI VII VIII'.split(' ').map(grade => `Class ${grade}`),
]

export function openKits(products: Product[]): Kit[] {
  // Object.entries gives whole-number keys in rising order, however they are written, so a kit's
  // contents are sorted by product id.
  const kit = (title: string, drawing: string, quantities: Record<number, number>) => ({
    title,
    drawing,
    contents: Object.entries(quantities).map(([id, quantity]) => ({
      product: products[Number(id) - 1],
      quantity,
    })),
  })
  // Ids follow the position: 101 for the New Year Kit, then two for each grade, up to 123. Nursery
  // Stationery holds 3 notebooks, a diary and a crayon box: 9,990 + 12,000 + 9,950 with 5% tax
  // makes 32,437.5, which priceOfKit rounds to 32,438.
  return [
    kit('New Year Kit', 'bag', { 1: 2, 2: 1, 3: 1, 7: 1 }),
    ...grades.flatMap((grade, at) => [
      kit(`${grade} Stationery`, 'book', { 6: 3 + at, 10: 1, 11: 1 }),
      kit(`${grade} Uniform`, 'shirt', { 1: 2, 5: 2 + (at % 3), 7: 2 }),
    ]),
  ].map(({ title, drawing, contents }, at) => ({
    id: 101 + at,
    title,
    description: described('Everything for the <b>first day</b> of the school year, packed and labelled.'),
    picture: pictureOf(drawing, at),
    contents,
  }))
}

/** A kit in the given sizes, with its taxes, which are rounded once. */
export const priceOfKit = ({ contents }: Kit, sizes: (Option | undefined)[] = []) =>
  Math.round(
    sum(
      contents.map(
        ({ product, quantity }, at) => (sizes[at] ?? product).price * quantity * (100 + product.tax),
      ),
    ) / 100,
  )
