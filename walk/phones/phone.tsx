import { format } from 'node:util'
import { createElement, Profiler, type ReactNode, useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native'
import type { OpenRoute } from '@/app/lookAround'
import { faultsOf, modal, modalsSideBySide } from './eyes'
import { device } from './rig/device'
import { PhoneRequest, phoneFetch } from './rig/fetch'
import { type Box, type Layout, layOut } from './rig/layout'
import { type Drawn, drawnIn, type Fiber, placeOf } from './rig/tree'
import { misplaced } from './sight'

const { create } = require('react-test-renderer')

let renderer: { root: { _currentFiber(): Fiber }; unmount(): void } | undefined
let commits = 0
let isDrawn = false
const findings = new Set<string>()

/** The stack of screens still uses it. */
const notOurs = /^InteractionManager has been deprecated/

globalThis.fetch = phoneFetch as never
globalThis.XMLHttpRequest = PhoneRequest as never
console.log = console.info = () => {}
console.warn = console.error = (...said) => {
  const text = format(...said)
    .split('\n')
    .slice(0, 4)
    .join('\n')
  if (!notOurs.test(text)) findings.add(`the console says: ${text}`)
}

const drawn = (): Drawn[] => (renderer && commits ? drawnIn(renderer.root._currentFiber()) : [])

function onCommit() {
  commits += 1
  for (const each of drawn()) {
    if (each.fiber.ref) referred.set(each.fiber.memoizedProps, each.fiber.stateNode)
    for (const fault of faultsOf(each)) findings.add(fault)
  }
}

let latest: (Layout & { of: number; views: Map<object, Box> }) | undefined

/** The layout of what is drawn now. */
function layout() {
  if (latest?.of !== commits) {
    const computed = layOut(drawn())
    const views = new Map([...computed.boxes].map(([{ fiber }, box]) => [fiber.stateNode, box]))
    latest = { ...computed, of: commits, views }
  }
  return latest
}

/** The views that the app holds a reference to, by the properties with which it got it. */
const referred = new WeakMap<object, object>()
const nowhere = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 }

/** What the app gets to hold of a view. */
function createNodeMock({ props }: { props: object }) {
  let view: object | undefined
  const box = () => {
    const { views } = layout()
    view ??= referred.get(props)
    return (view && views.get(view)) ?? nowhere
  }
  return {
    box,
    measure(tell: (...box: number[]) => void) {
      const { x, y, width, height, left, top } = box()
      tell(x, y, width, height, left, top)
    },
    measureInWindow(tell: (...box: number[]) => void) {
      const { width, height, left, top } = box()
      tell(left, top, width, height)
    },
    measureLayout(within: { box(): Box }, tell: (...box: number[]) => void) {
      const { width, height, left, top } = box()
      const ground = within.box()
      tell(left - ground.left, top - ground.top, width, height)
    },
    setNativeProps() {},
  }
}

/** What each view was told of its place, the last first. */
const told = new WeakMap<object, string[]>()

/** Tells the views where they stand, as often as that changes. */
function tellPlaces() {
  const { boxes } = layout()
  for (const [view, { x, y, width, height }] of boxes) {
    const { fiber } = view
    const { onLayout, onInsetsChange } = fiber.memoizedProps
    if (!(onLayout || onInsetsChange)) continue
    const frame = { x, y, width, height }
    const place = JSON.stringify(frame)
    const before = told.get(fiber.stateNode) ?? []
    if (before[0] === place) continue
    // A list grows for long, but only a layout that contradicts itself comes back to where it was.
    if (before.length === 10 && new Set(before).size === 2) {
      findings.add(`the layout never rests: it is now ${before[0]}, now ${before[1]} (${placeOf(view)})`)
      continue
    }
    told.set(fiber.stateNode, [place, ...before].slice(0, 10))
    onLayout?.({ nativeEvent: { layout: frame }, persist() {} })
    onInsetsChange?.({ nativeEvent: { frame, insets: device.insets } })
  }
}

/**
 * Waits until three looks in a row have met no commit and no request, and `isThere`. Looks are counted, not
 * seconds: on a busy machine they slow down with the app and with the school, which share their thread.
 */
async function rest(isThere = () => true) {
  let seen = commits
  for (let left = 1000, calm = 0; calm < 3; left--) {
    if (left === 0) return void findings.add('it never comes to rest')
    tellPlaces()
    await new Promise(resolve => setTimeout(resolve, 10))
    const activity = commits + device.asked.length
    calm = activity === seen && !device.underWay.size && isThere() ? calm + 1 : 0
    seen = activity
  }
  for (const fault of [...modalsSideBySide(drawn()), ...misplaced(layout())]) findings.add(fault)
}

const navigation = () => require('@/session/navigator') as typeof import('@/session/navigator')
const route = () => navigation().getCurrentRoute()?.name

function turn(state: 'active' | 'background') {
  device.hasWindow = state === 'active'
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state })
}

function pressable(label: string) {
  let at = drawn().findLast(({ text, fiber }) => (text ?? fiber.memoizedProps.accessibilityLabel) === label)
  while (at && !at.fiber.memoizedProps.onClick) at = at.parent
  return at
}

/** Taking many screens away lasts a while, and no commit is reported meanwhile: this tells when it is over. */
function Window({ children }: { children: ReactNode }) {
  useEffect(() => {
    isDrawn = true
    return () => {
      isDrawn = false
    }
  }, [])
  return createElement('Window', null, children)
}

/** The real app on one system. Its code is read only when it is asked for, as on a phone. */
export const phone = {
  rest,
  route,
  drawn,
  texts: () => drawn().flatMap(({ text }) => text ?? []),

  /** Runs the app's code; nothing is drawn yet. */
  async launch() {
    require('@/app/index')
    await rest()
  },

  /** Gives the app a window, on Android an activity, and waits for its first screen. */
  async openWindow() {
    const { App } = require('@/app/App') as typeof import('@/app/App')
    turn('active')
    commits = 0
    const app = (
      <Profiler id="app" onRender={onCommit}>
        <App />
      </Profiler>
    )
    renderer = create(<Window>{app}</Window>, { createNodeMock, unstable_isConcurrent: true })
    await rest(() => commits > 1 && ![undefined, 'SplashScreen'].includes(route()))
  },

  /** Takes the window away; the app's code lives on. */
  async closeWindow() {
    turn('background')
    renderer?.unmount()
    renderer = undefined
    latest = undefined
    await rest(() => !isDrawn)
  },

  async start() {
    await phone.launch()
    await phone.openWindow()
  },

  /** Goes on as "guest", or as an account of the sample school. */
  async enter(account: string) {
    await (require('@/app/looking') as typeof import('@/app/looking')).enter(account)
    await rest()
  },

  /** Closes what lies over the app, as a person would; says whether there was anything. */
  async closeModals() {
    const modals = drawn().filter(({ name }) => name === modal)
    for (const { fiber } of modals.reverse()) fiber.memoizedProps.onRequestClose?.()
    if (modals.length) await rest()
    return modals.length > 0
  },

  /** Opens a route afresh. What the home or the last screen has left open is closed first. */
  async open(to: OpenRoute) {
    await phone.closeModals()
    const trouble = (require('@/app/lookAround') as typeof import('@/app/lookAround')).openRoute(to)
    if (trouble) findings.add(trouble)
    await rest()
  },

  /** Presses the last thing with this text or label, as soon as it is there. */
  async press(label: string) {
    await rest(() => Boolean(pressable(label)))
    const at = pressable(label)
    if (!at) throw new Error(`Nothing to press is called "${label}".`)
    at.fiber.memoizedProps.onClick({ nativeEvent: {} })
    await rest()
  },

  /** Android's back button. */
  async pressBack() {
    DeviceEventEmitter.emit('hardwareBackPress')
    await rest()
  },

  /** All that was wrong since the last time. */
  takeFindings() {
    const taken = [...findings]
    findings.clear()
    return taken
  },
}
