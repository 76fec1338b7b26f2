import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'
import { navigationRef } from '@/session/navigator'
import { send, store } from '@/store'
import { saveNow } from '@/store/persistence'
import { areas } from './areas'
import type { Side } from './routes'

export interface OpenRoute {
  side: Side
  name: string
  /** The parameters that its table gives. */
  example?: object
}

type Table = Record<string, { example?: object }>
type Stack = NavigationState | PartialState<NavigationState>

/** Every route that an area registers, for tools that visit them all. */
export const routes: OpenRoute[] = areas.flatMap(area =>
  Object.entries(area).flatMap(([side, table]) =>
    Object.entries(table as Table).map(([name, { example }]) => ({ side: side as Side, name, example })),
  ),
)

const running = new Set<{ name: string }>()
const ask = globalThis.fetch

/** Keeps a list of the requests under way. On a busy machine a reply's body may come well after its head. */
function watchedFetch(...request: Parameters<typeof fetch>) {
  const entry = { name: `${request[1]?.method ?? 'GET'} ${request[0]}` }
  const isOver = () => running.delete(entry)
  running.add(entry)
  const answer = ask(...request)
  answer.then(response => response.clone().arrayBuffer()).then(isOver, isOver)
  return answer
}

/** A ring that shows a known share is no spinner; nor is what lies under another screen. */
const spins = () =>
  [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some(
    spinner =>
      spinner.checkVisibility({ visibilityProperty: true }) && !spinner.closest('[aria-hidden=true]'),
  )

/** A screen comes in, or goes. Decorations that move for ever don't count. */
const slides = () =>
  document.getAnimations().some(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)

const unrest = () =>
  running.size > 0
    ? `${[...running].map(({ name }) => name).join(', ')} is under way`
    : store.getState().CommonCMPTReducer.loader
      ? 'the loader is up'
      : spins()
        ? 'a spinner turns'
        : slides()
          ? 'a screen slides in'
          : undefined

/** Waits until nothing is under way and nothing has changed on the page for a moment; else says what goes on. */
async function quiet(limit = 30_000, rest = 100) {
  const end = Date.now() + limit
  // Counted in turns, not by the clock: on a busy machine time passes in which the page gets nothing done.
  const turn = 20
  let calm = 0
  // Decorations may move for ever, but a dialog comes and goes.
  const counts = ({ type, target }: MutationRecord) =>
    type !== 'attributes' || (target as Element).closest('[role=dialog]') !== null
  const watcher = new MutationObserver(changes => {
    if (changes.some(counts)) calm = 0
  })
  watcher.observe(document.body, {
    childList: true,
    characterData: true,
    subtree: true,
    attributeFilter: ['style'],
  })
  let cause: string | undefined
  while (calm < rest) {
    if (Date.now() > end) break
    await new Promise(resolve => setTimeout(resolve, turn))
    cause = unrest()
    calm = cause ? 0 : calm + turn
  }
  watcher.disconnect()
  return cause
}

const roots: Partial<Record<Side, string>> = {
  parent: 'Parent',
  parentTabs: 'Parent',
  staff: 'Admin',
  staffTabs: 'Admin',
}

function show(stack: Stack, routes: object[], index: number) {
  navigationRef.dispatch({ ...CommonActions.reset({ index, routes } as never), target: stack.key })
}

/** Opens a route afresh, over nothing but the first screen of its side; says why if it can't. */
export function openRoute({ side, name, example }: OpenRoute) {
  const root = navigationRef.getRootState() as Stack
  const frame = root.routes.find(route => route.name === roots[side])
  const stack = roots[side] ? frame?.state : root
  if (!stack) return `${side} is not open to this account`
  // The sign-in of a further account may lie over the side.
  if (frame && root.routes.length > 1) show(root, [frame], 0)
  const [first] = stack.routes
  // A tab is opened afresh with its bar: what lay over it may have left that on another one.
  if (side === 'parentTabs' || side === 'staffTabs')
    show(stack, [{ name: first.name, state: { routes: [{ name }] } }], 0)
  else show(stack, [first, { name, params: example }], 1)
}

const open = async (route: OpenRoute) => openRoute(route) ?? quiet()

const route = () => navigationRef.getCurrentRoute()?.name

const holds = (state: Stack, name: string): boolean =>
  state.routes.some(each => each.name === name || (each.state && holds(each.state, name)))
/** Whether a route is open, be it under another one. */
function keeps(name: string) {
  const root = navigationRef.getRootState()
  return Boolean(root && holds(root, name))
}

/** Posts a notification, as the app does for a message that arrives while it is open. */
async function notify(payload: Record<string, unknown>) {
  const { localNotificationService } = await import('@/session/notifications/local')
  await localNotificationService.showNotification('From the school', '', payload)
}

const eyes = { routes, open, quiet, route, keeps, notify, store, send, saveNow }
interface Hands {
  enter(account: string): Promise<void>
}
export type Looking = typeof eyes & Hands

declare global {
  var looking: Looking
}

/** Lets tools go through the app from inside: no start for each screen, and no guess when it has settled. */
export function lookAround(hands: Hands) {
  globalThis.fetch = watchedFetch
  globalThis.looking = { ...eyes, ...hands }
}
