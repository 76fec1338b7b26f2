import { Colors, inkOn, pSBC, shadeColor, takeSchoolColour } from './colors'

test.each<[unknown, string, string | undefined, string | undefined]>([
  [0.5, '#292929', undefined, '#b7b7b7'],
  [0.8, '#7388A9', undefined, '#eaecf0'],
  [0.9, '#584064', undefined, '#f4f3f4'],
  [0, '#584064', undefined, '#584064'],
  [-0.4, '#584064', undefined, '#44324d'],
  [0.2, '#fff', undefined, '#ffffff'],
  [0.5, '#5846', undefined, '#beccbb66'],
  [0.5, '#58406480', undefined, '#bfbac280'],
  [0.5, '#584064', 'c', 'rgb(191,186,194)'],
  [0.5, 'rgb(88,64,100)', undefined, 'rgb(191,186,194)'],
  [0.5, 'rgb(88, 64, 100)', 'c', '#bfbac2'],
  [1, 'white', undefined, undefined],
  ['0.5', '#584064', undefined, undefined],
  [1.5, '#584064', undefined, undefined],
  [0.5, '#58406', undefined, undefined],
])('%p of %s towards %s is %s', (amount, colour, target, shade) => {
  expect(pSBC(amount as number, colour, target)).toBe(shade)
})

test.each([
  ['#584064', 10, '#60466e'],
  ['#ffff08', 20, '#ffff09'],
  ['#584064', -100, '#000000'],
])('%s scaled by %d percent is %s', (colour, percent, shade) => {
  expect(shadeColor(colour, percent)).toBe(shade)
})

test.each([undefined, '', 'purple', '#12345', '#12345g', 'rgb(a, b, c)'])(
  '%p as the colour of a school leaves the one in force',
  colour => {
    takeSchoolColour('#0B3D91')
    takeSchoolColour(colour)
    expect(Colors.themeColor).toBe('#0b3d91')
  },
)

test.each([
  ['a dark blue', '#0B3D91', Colors.white],
  ['a yellow', '#FFD600', Colors.blackColor],
  ['the purple', '#584064', Colors.white],
])("the ink on %s as the school's colour", (_colour, ground, ink) => {
  expect(inkOn(ground)).toBe(ink)
})
