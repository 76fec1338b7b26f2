/*
 * Proves the walk's checks with small screens, each built to give one known finding or none. A
 * table pairs every screen with the pattern that its finding must match. While the module loads,
 * the screens join `areas` under their names; after that the phone starts once, and each test
 * opens one screen by name and takes the findings. All tests share that one phone, so they also
 * share its list of findings.
 */
import { type ComponentType, createElement, type ReactNode, useEffect, useState } from 'react'
import {
  FlatList,
  Image,
  Modal,
  Platform,
  Pressable,
  ScrollView,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native'
import { areas } from '@/app/areas'
import { phone } from './phone'

// The walk is worth what it catches: each screen here has one fault, and joins the app like any other.

const count: number = 0
const styled = (style: object) => () => <View style={style as ViewStyle} />
const rows = <FlatList data={['Maths']} renderItem={({ item }) => <Text>{item}</Text>} />
const sheet = (children?: ReactNode) => <Modal transparent>{children}</Modal>

/** Calls something once the screen stands. */
const calling = (call: () => unknown) => () => {
  // `void` drops what the call gives, because React would take a returned promise or array for a
  // clean-up function. The empty list keeps it to one call per mounting.
  useEffect(() => void call(), [])
  return null
}

const due = <Text>Due</Text>
const pay = (
  <Pressable style={{ height: 44 }} onPress={() => {}}>
    {due}
  </Pressable>
)
/**
 * Sixty lines are far higher than the boxes of 50 or 100 points that they are put in. At 50
 * points, the case with rounded corners expects a finding, while the one with `overflow: 'hidden'`
 * expects none.
 */
const lines = <Text>{'A line\n'.repeat(60)}</Text>
const within = (style: ViewStyle, children: ReactNode) => () => <View style={style}>{children}</View>
/** What fills a parent that has a greatest height, but no height. */
const fills = (children: ReactNode) => within({ maxHeight: 200 }, <View style={{ flex: 1 }}>{children}</View>)

/** Folded, the text seems to fit; unfolded, it doesn't. */
function Flickering() {
  // 0 means not yet measured, so the box starts with a height of 100. There the text reports at
  // most 100, which isn't above 100, so the limit goes; then it reports its full height, the limit
  // comes back, and so on without end.
  const [height, setHeight] = useState(0)
  return (
    <View style={(height === 0 || height > 100) && { height: 100 }}>
      <Text onLayout={event => setHeight(event.nativeEvent.layout.height)}>{lines}</Text>
    </View>
  )
}

/**
 * Each entry holds a name, a screen and the pattern for its finding; without a pattern the screen
 * must stay quiet. The names become keys further down, so a repeated one would replace the earlier
 * screen.
 */
const cases: [string, ComponentType, RegExp?][] = [
  ['a number outside a text', () => <View>{count && <Text>Due</Text>}</View>, /"0" stands outside a Text/],
  ["a browser's style", styled({ whiteSpace: 'nowrap' }), /the style whiteSpace/],
  ["a browser's value", styled({ position: 'sticky' }), /the style position/],
  ["a browser's unit", styled({ height: '100vh' }), /the style height/],
  ["a browser's colour", styled({ backgroundColor: 'currentColor' }), /the style backgroundColor/],
  ["a browser's element", () => createElement('div'), /knows <div>/],
  ["a browser's global", calling(() => document.title), /document is not defined/],
  ["a browser's function", calling(() => [2, 1].toSorted()), /toSorted is not a function/],
  ['a list inside a scroll view', () => <ScrollView>{rows}</ScrollView>, /should never be nested/],
  [
    'two modals side by side, on iOS',
    () => (
      <View>
        {sheet()}
        {sheet()}
      </View>
    ),
    Platform.OS === 'ios' ? /two modals/ : undefined,
  ],
  ['a screen that fails', () => JSON.parse('{'), /the screen fails/],
  ['a warning', calling(() => console.warn('Careful')), /the console says: Careful/],
  ['a call that nobody answers', calling(() => fetch(`${outside.address}/api/v2/nothing`)), /Nothing is at/],
  ['nothing in a modal within a modal', () => sheet(sheet(<View style={{ marginTop: 50 }}>{rows}</View>))],
  ['a text without height', fills(due), /"Due" is \d+ by 0 points large/],
  [
    'a field without height',
    fills(<TextInput style={{ flex: 1 }} placeholder="Name" />),
    /"Name" is \d+ by 0/,
  ],
  ['a picture without width', within({ flexDirection: 'row' }, <Image source={{ uri: 'a' }} />), /is 0 by 0/],
  [
    'a list without height',
    fills(<ScrollView style={{ flex: 1 }}>{lines}</ScrollView>),
    /is \d+ by 0 points/,
  ],
  [
    'a text that is squeezed',
    within({ height: 50, borderRadius: 8 }, lines),
    /lacks \d+ points of its height/,
  ],
  [
    'a text that a longer one pushes out',
    within({ flexDirection: 'row' }, [<Text key="name">{'Installment '.repeat(9)}</Text>, due]),
    /"Due" is cut off by \d+ points at the right/,
  ],
  [
    'a button that its parent cuts off',
    within({ height: 40, paddingTop: 35, overflow: 'hidden' }, pay),
    /"Due" is cut off by \d+ points at the bottom/,
  ],
  ['nothing in a folded text', within({ height: 50, overflow: 'hidden' }, lines)],
  ['a title under the status bar', () => sheet(due), /"Due" lies under the status bar/],
  [
    'a button under the bottom bar',
    () => sheet(<View style={{ position: 'absolute', bottom: 0 }}>{pay}</View>),
    /"Due" lies under the bottom bar/,
  ],
  [
    'nothing that scrolling brings out',
    () => sheet(<ScrollView contentContainerStyle={{ paddingVertical: 50 }}>{[lines, pay]}</ScrollView>),
  ],
  ['a layout that never rests', Flickering, /the layout never rests/],
]

areas.push({ root: Object.fromEntries(cases.map(([name, Screen]) => [name, async () => Screen])) })

beforeAll(async () => {
  await phone.start()
  phone.takeFindings()
})
afterAll(phone.closeWindow)

test.each(cases.map(([name, , finding]) => ({ name, finding })))(
  'the walk finds $name',
  async ({ name, finding }) => {
    await phone.open({ side: 'root', name })
    // `/^$/` matches just the empty string, so a screen without a pattern fails on any finding at
    // all. With a pattern, one match among the joined findings is enough.
    expect(phone.takeFindings().join('\n')).toMatch(finding ?? /^$/)
  },
)
