import {
  act,
  fireEvent,
  isHiddenFromAccessibility,
  render,
  renderHook,
  screen,
} from '@testing-library/react-native'
import { View, VirtualizedList, type VirtualizedListProps } from 'react-native'
import { areas } from '@/app/areas'
import { CombinedRoot } from '@/app/navigation'
import { Overlays } from '@/app/overlays/Overlays'
import type { ParentReach, Side, StaffReach } from '@/app/routes'
import { screensOf } from '@/app/screens'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { stack } from '@/platform/navigators'
import { answer, endToast, useOverlays } from '@/platform/overlays'
import { setToken } from '@/services'
import { takeAccountIntoUse } from '@/session/landing'
import { getCurrentRoute, navigationRef } from '@/session/navigator'
import { setCRUDS } from '@/shared/rights'
import { send, store } from '@/store'
import type { SchoolRecord, UserRecord } from '@/store/records'
import { service } from './service'
import { pass } from './time'

export { pass, screen, service }

type Name = keyof ParentReach | keyof StaffReach
type ParamsIn<Routes, Route> = Route extends keyof Routes ? Routes[Route] : never

interface Options<Route> {
  /** An account of the sample school, or "guest". Else the route's side decides: "admin", "parent" or "guest". */
  as?: string
  /** Else the route's example; `params: undefined` opens it without any. */
  params?: ParamsIn<ParentReach, Route> | ParamsIn<StaffReach, Route>
  /** What is different about the account: `{ crud_rights: { 6: { 46: ['0'] } } }`. */
  user?: Partial<UserRecord>
}

const sidesOf = {
  admin: ['staff', 'staffTabs', 'root'],
  parent: ['parent', 'parentTabs', 'root'],
  guest: ['root'],
} satisfies Record<string, Side[]>

const entryOf = (name: string, sides: Side[]) =>
  sides
    .flatMap(side => areas.map(area => (area[side] as Record<string, { example?: object }>)?.[name]))
    .find(Boolean)

/**
 * Opens a route as the app does, with its store, dialogs and navigation, over the sample school, and waits until it
 * has loaded. Under it lies an empty screen, "main".
 */
export async function open<Route extends Name>(name: Route, options: Options<Route> = {}) {
  const usual = (['guest', 'admin', 'parent'] as const).find(account => entryOf(name, sidesOf[account]))
  const sides = sidesOf[signIn(options.as ?? usual ?? 'guest', options.user)]
  const entry = entryOf(name, sides)
  if (!entry) throw new Error(`No area gives "${name}" a screen on the sides ${sides.join(', ')}.`)
  const params = ('params' in options ? options.params : entry.example) as object | undefined
  // Of two screens with one name the inner side's counts.
  const screens = new Map(
    [...sides].reverse().flatMap(side => screensOf(side).map(each => [each.name, each])),
  )
  render(
    <>
      <CombinedRoot opening={[{ name: 'main' }, { name, params }]}>
        <stack.Navigator>
          <stack.Screen name="main" component={Nothing} />
          <stack.Screen name="SplashScreen" component={Nothing} />
          {[...screens.values()].map(each => (
            <stack.Screen key={each.name} {...each} />
          ))}
        </stack.Navigator>
      </CombinedRoot>
      <Overlays />
      <DialogHost />
    </>,
  )
  await pass()
}

const Nothing = () => null

function signIn(username: string, changes?: Partial<UserRecord>): keyof typeof sidesOf {
  const { appData, accounts } = service.school
  send({ type: 'UPDATE_APP_DATA', payload: { appData: appData as SchoolRecord } })
  if (username === 'guest') {
    setToken('guest-test')
    setCRUDS()
    return 'guest'
  }
  const account = accounts.find(each => each.username === username)
  if (!account) throw new Error(`The accounts are guest, ${accounts.map(each => each.username).join(', ')}.`)
  const user = Object.assign(account.user, changes) as UserRecord
  const userData = { ...user, user_type: user.userType, authentication_key: account.tokens.next() }
  const payload = { userGroups: [], userId: user.user_id, isloggedIn: true, userData }
  send({ type: 'ADD_USER_DATA', payload })
  takeAccountIntoUse(userData)
  return account.staff ? 'admin' : 'parent'
}

type Words = string | RegExp

/** What bears these words as its label or its text; of several the last, as dialogs lie over screens. */
const find = (words: Words) =>
  [...screen.queryAllByLabelText(words), ...screen.queryAllByText(words)].at(-1) ?? screen.getByText(words)

/** Presses one thing after the other, and waits for what follows each: `press('More options', 'Delete', 'Yes')`. */
export async function press(...all: Words[]) {
  for (const words of all) {
    fireEvent.press(find(words))
    await pass()
  }
}

export async function longPress(words: Words) {
  fireEvent(find(words), 'longPress')
  await pass()
}

/** Types into the field that has this label or placeholder. */
export async function type(field: Words, text: string) {
  fireEvent.changeText(screen.queryAllByPlaceholderText(field).at(-1) ?? screen.getByLabelText(field), text)
  await pass()
}

const lists = () =>
  screen.UNSAFE_getAllByType(VirtualizedList).filter(list => !isHiddenFromAccessibility(list))

/** Scrolls the list in front to its end, where it asks for its next page. */
export async function scrollToEnd() {
  const list = lists().findLast(({ props }) => props.onEndReached)
  if (!list) throw new Error('No list on the screen has further pages.')
  await act(async () => list.props.onEndReached({ distanceFromEnd: 0 }))
  await pass()
}

/** The route in front: `expect(route()).toMatchObject({ name: 'AddExtType', params: { id: 4 } })`. */
export const route = () => getCurrentRoute() as { name: string; params?: object }

/** The phone's own back button. */
export async function goBack() {
  act(() => navigationRef.goBack())
  await pass()
}

const fresh = store.getState()

beforeEach(() => {
  jest.useFakeTimers()
  store.merge(fresh)
  const kept: Record<string, string> = {}
  const localStorage = Object.setPrototypeOf(kept, {
    getItem: (key: string) => kept[key] ?? null,
    setItem: (key: string, text: string) => Object.assign(kept, { [key]: text }),
    removeItem: (key: string) => delete kept[key],
  })
  Object.assign(globalThis, { localStorage, navigator: {} })
})

afterEach(() => {
  // What a test leaves unanswered would lie over the next one.
  const { result, unmount } = renderHook(useOverlays)
  const { alerts, toasts } = result.current
  unmount()
  for (const alert of alerts) answer(alert, { text: '' })
  for (const toast of toasts) endToast(toast)
  jest.clearAllTimers()
  jest.useRealTimers()
})

// A screen slides in by a browser's means, which here end at once.
Object.assign(View.prototype, {
  animate() {
    const slide: { onfinish?: () => void } = {}
    setTimeout(() => slide.onfinish?.())
    return slide
  },
})

type Masking = { _createRenderMask(props: object, cells: object): unknown }

// No window measures a list here, so it would draw its first rows and never more: it draws them all.
Object.assign(VirtualizedList, {
  getDerivedStateFromProps(props: VirtualizedListProps<unknown>) {
    const cellsAroundViewport = { first: 0, last: (props.getItemCount?.(props.data) ?? 0) - 1 }
    return {
      cellsAroundViewport,
      renderMask: (VirtualizedList as unknown as Masking)._createRenderMask(props, cellsAroundViewport),
    }
  },
})

// Zooming needs a phone's own threads.
jest.mock('react-native-gesture-handler', () => ({ GestureHandlerRootView: 'View' }))
jest.mock('react-native-zoom-toolkit', () => ({ Gallery: 'View', ResumableZoom: 'View' }))
