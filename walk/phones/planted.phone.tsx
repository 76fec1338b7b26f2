import { type ComponentType, createElement, useEffect } from 'react'
import { FlatList, Modal, Platform, ScrollView, Text, View, type ViewStyle } from 'react-native'
import { areas } from '@/app/areas'
import { phone } from './phone'

// The walk is worth what it catches: each screen here has one fault, and joins the app like any other.

const count: number = 0
const styled = (style: object) => () => <View style={style as ViewStyle} />
const rows = <FlatList data={['Maths']} renderItem={({ item }) => <Text>{item}</Text>} />
const sheet = (children?: React.ReactNode) => <Modal transparent>{children}</Modal>

/** Calls something once the screen stands. */
const calling = (call: () => unknown) => () => {
  useEffect(() => void call(), [])
  return null
}

const cases: [string, ComponentType, RegExp?][] = [
  ['a number outside a text', () => <View>{count && <Text>Due</Text>}</View>, /"0" stands outside a Text/],
  ["a browser's style", styled({ whiteSpace: 'nowrap' }), /the style whiteSpace/],
  ["a browser's value", styled({ position: 'sticky' }), /the style position/],
  ["a browser's unit", styled({ height: '100vh' }), /the style height/],
  ["a browser's colour", styled({ backgroundColor: 'currentColor' }), /the style backgroundColor/],
  ["a browser's element", () => createElement('div'), /knows <div>/],
  ["a browser's global", calling(() => document.title), /document is not defined/],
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
  ['nothing in a modal within a modal', () => sheet(sheet(rows))],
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
    expect(phone.takeFindings().join('\n')).toMatch(finding ?? /^$/)
  },
)
