/*
 * Reckons how far fields and pages are lifted, with the real KeyboardAvoidingView running over
 * mocked native bindings and animation. The mocks hand the animated style on as a function in the
 * property "lift", which liftsOf looks for and lostHeight calls. lostHeight first tells a view its
 * place, then moves the keyboard for every mounted watcher.
 */
import { Platform, TextInput as TypedField } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Sheet } from '@/components/base/Sheet'
import { EasebuzzCheckout } from '@/components/payments/EasebuzzCheckout'
import { TextInput } from '@/components/Text'
import { present } from '@/platform/overlays'
import { phone } from './phone'
import type { Drawn } from './rig/tree'

// How far a view is lifted above the keyboard, by the package's own reckoning over a keyboard that a case moves.

type Watcher = Record<'onStart' | 'onMove', (keyboard: { height: number; progress: number }) => void>
/**
 * Filled by the mocked useKeyboardHandler while a lifted view is mounted, and emptied as it goes.
 */
const mockWatchers = new Set<Watcher>()
/** Where the lifted view begins in the window. */
let mockTop = 0

// Only the avoiding view is the package's own code. The scroll view is a plain one with an empty
// lift, so liftsOf counts it, but it has no padding to reckon.
jest.mock('react-native-keyboard-controller', () => {
  const { createElement } = require('react')
  const { ScrollView } = require('react-native')
  const folder = 'react-native-keyboard-controller/lib/commonjs/components/KeyboardAvoidingView'
  return {
    KeyboardProvider: 'KeyboardProvider',
    KeyboardAvoidingView: jest.requireActual(folder).default,
    KeyboardAwareScrollView: (props: object) => createElement(ScrollView, { ...props, lift: () => ({}) }),
  }
})
jest.mock('react-native-keyboard-controller/lib/commonjs/context', () => ({
  useKeyboardContext: () => ({ reanimated: { height: { value: 0 }, progress: { value: 0 } } }),
}))
jest.mock('react-native-keyboard-controller/lib/commonjs/hooks', () => ({
  useWindowDimensions: () => require('./rig/device').device.size,
  // The empty list of dependencies keeps the watcher of the first render. That is enough, since
  // the values it writes to are kept in refs.
  useKeyboardHandler: (watcher: Watcher) =>
    require('react').useEffect(() => {
      mockWatchers.add(watcher)
      return () => void mockWatchers.delete(watcher)
    }, []),
}))
jest.mock('react-native-keyboard-controller/lib/commonjs/bindings', () => ({
  KeyboardControllerNative: { viewPositionInWindow: async () => ({ x: 0, y: mockTop }) },
}))
jest.mock('react-native-reanimated', () => {
  const { createElement, useRef } = require('react')
  const { View } = require('react-native')
  return {
    __esModule: true,
    // What is animated can be asked for at any moment.
    default: {
      createAnimatedComponent: (view: unknown) => view,
      // The package gives its view two styles, its own and the animated one. The second is a
      // function here, not a style, so it travels as a property of its own.
      View: ({ style: [own, lift], ...props }: { style: unknown[] }) =>
        createElement(View, { ...props, style: own, lift }),
    },
    // Right only for ranges that begin at 0 and a part between 0 and 1, as here: a progress of 1
    // over [0, 302] gives 302.
    interpolate: (part: number, _from: number[], [, whole]: number[]) => part * whole,
    runOnUI: (work: unknown) => work,
    useAnimatedStyle: (style: unknown) => style,
    // Reads anew at each access, so a value derived from the keyboard's height is current without
    // any render.
    useDerivedValue: (read: () => unknown) => ({
      get value() {
        return read()
      },
    }),
    useSharedValue: (value: unknown) => useRef({ value }).current,
  }
})

const mockScrollTo = jest.fn()
jest.mock('react-native/Libraries/Components/ScrollView/ScrollViewCommands', () => ({
  __esModule: true,
  default: { scrollTo: (_view: object, _x: number, y: number) => mockScrollTo(y) },
}))

beforeAll(phone.start)
afterAll(phone.closeWindow)

/** The views around a field or a page that make room for the keyboard. */
function liftsOf({ parent }: Drawn): Drawn[] {
  if (!parent) return []
  // The nearest comes first, so a test can take the innermost lifted view from the front of the
  // list.
  return [...(parent.fiber.memoizedProps.lift ? [parent] : []), ...liftsOf(parent)]
}
const find = (isIt: (view: Drawn) => boolean) => phone.drawn().find(isIt) as Drawn
const field = (label: string) => find(({ fiber }) => fiber.memoizedProps.accessibilityLabel === label)

/** The height that a keyboard of 336 points takes from a view, which has its place in its parent and in the window. */
async function lostHeight({ fiber }: Drawn, y: number, height: number, top: number) {
  mockTop = top
  fiber.memoizedProps.onLayout({ nativeEvent: { layout: { x: 0, y, width: 390, height } } })
  // The place in the window is answered by a promise. This lets it settle before the keyboard
  // moves, or the reckoning would miss it.
  await new Promise(resolve => setTimeout(resolve))
  for (const { onStart, onMove } of mockWatchers) {
    onStart({ height: 336, progress: 1 })
    onMove({ height: 336, progress: 1 })
  }
  // Undefined where the view adds no padding, which is what the gateway's page expects on an
  // iPhone.
  return fiber.memoizedProps.lift().paddingBottom
}

test('the foot of a chat stands on the keyboard, though its screen begins below the status strip', async () => {
  await phone.enter('parent')
  await phone.open({ side: 'parent', name: 'Chat', example: { chatId: 6000, chat_end: '0' } })
  const [thread, ...others] = liftsOf(field('Message'))
  expect(others).toEqual([])
  // From 103 to 810 of the window's 844 points.
  expect(await lostHeight(thread, 56, 707, 103)).toBe(810 - 844 + 336)
})

test('the gateway’s page ends above the keyboard: on Android by our doing, on an iPhone by its own', async () => {
  const order = { access_key: 'a', pay_mode: 'test' } as const
  const close = present(<EasebuzzCheckout order={order} onEnd={() => {}} />)
  await phone.rest()
  const [page] = liftsOf(find(({ name }) => name === 'WebView'))
  // The page ends at 47 + 693 = 740, which is 232 points below the keyboard's upper edge.
  const lost = await lostHeight(page, 47, 693, 47)
  expect(lost).toBe(Platform.OS === 'android' ? 740 - 844 + 336 : undefined)
  close()
  await phone.rest()
})

const typed = <TextInput accessibilityLabel="Reason" />
test.each([
  ['sheet', Sheet],
  ['dialog', Dialog],
])('a field in a %s is lifted once', async (_name, Window) => {
  const close = present(<Window open>{typed}</Window>)
  await phone.rest()
  // Two lifts around one field would make room for the same keyboard twice.
  expect(liftsOf(field('Reason'))).toHaveLength(1)
  close()
  // Lets the closed window unmount, so that the next case doesn't find this field or its watcher.
  await phone.rest()
})

test('an amount low in a list of students scrolls above the keyboard', async () => {
  await phone.enter('admin')
  await phone.open({ side: 'staff', name: 'ViewAddFees', example: { item: { id: 1 } } })
  const amount = find(({ fiber }) => /^Amount of/.test(fiber.memoizedProps.accessibilityLabel))
  expect(liftsOf(amount).map(({ name }) => name)).toEqual(['RCTScrollView'])
})

test('a field that the keyboard would cut off scrolls into sight, and one in sight stays', async () => {
  const close = present(<Sheet open>{typed}</Sheet>)
  await phone.rest()
  // The page under the sheet may scroll too. The last one drawn belongs to the sheet on top.
  const sheet = phone.drawn().findLast(({ name }) => name === 'RCTScrollView') as Drawn
  const field = {
    measureLayout: (_content: object, tell: (...box: number[]) => void) => tell(0, 400, 300, 50),
  }
  jest.spyOn(TypedField.State, 'currentlyFocusedInput').mockReturnValue(field as never)
  // The field reaches from 400 to 450 in the content. In a height of 500 it is in sight and
  // nothing scrolls; in 300 its foot is cut off, and 450 - 300 = 150 is the one scroll expected.
  // The config's clearMocks drops the calls of earlier tests.
  for (const height of [500, 300]) sheet.fiber.memoizedProps.onLayout({ nativeEvent: { layout: { height } } })
  expect(mockScrollTo.mock.calls).toEqual([[150]])
  close()
  await phone.rest()
})
