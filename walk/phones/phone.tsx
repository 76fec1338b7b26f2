import { format } from 'node:util'
import { createElement, Profiler, type ReactNode, useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native'
import type { OpenRoute } from '@/app/lookAround'
import { faultsOf, modal, modalsSideBySide } from './eyes'
import { device } from './rig/device'
import { phoneFetch } from './rig/fetch'
import { type Drawn, drawnIn, type Fiber } from './rig/tree'

const { create } = require('react-test-renderer')

let renderer: { root: { _currentFiber(): Fiber }; unmount(): void } | undefined
let commits = 0
let isDrawn = false
const findings = new Set<string>()

/** The stack of screens still uses it. */
const notOurs = /^InteractionManager has been deprecated/

globalThis.fetch = phoneFetch as never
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
  for (const fault of drawn().flatMap(faultsOf)) findings.add(fault)
}

const { width, height } = device.size
const createNodeMock = () => ({
  measure: (tell: (...box: number[]) => void) => tell(0, 0, width, height, 0, 0),
  measureInWindow: (tell: (...box: number[]) => void) => tell(0, 0, width, height),
  measureLayout: (_within: unknown, tell: (...box: number[]) => void) => tell(0, 0, width, height),
  setNativeProps() {},
})

const laidOut = new WeakSet<object>()

/** Tells each new view its size, once: sheets and pagers stay empty until then. */
function layOut() {
  const frame = { x: 0, y: 0, width, height }
  for (const { fiber } of drawn()) {
    const { onLayout, onInsetsChange } = fiber.memoizedProps
    if (!(onLayout || onInsetsChange) || laidOut.has(fiber.stateNode)) continue
    laidOut.add(fiber.stateNode)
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
    layOut()
    await new Promise(resolve => setTimeout(resolve, 10))
    const activity = commits + device.asked.length
    calm = activity === seen && !device.underWay.size && isThere() ? calm + 1 : 0
    seen = activity
  }
  for (const fault of modalsSideBySide(drawn())) findings.add(fault)
}

const navigation = () => require('@/session/navigator') as typeof import('@/session/navigator')
const route = () => navigation().getCurrentRoute()?.name

function turn(state: 'active' | 'background') {
  device.hasWindow = state === 'active'
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state })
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

  /** Opens a route afresh. What the home or the last screen has left open is closed first, as a person would. */
  async open(to: OpenRoute) {
    const modals = drawn().filter(({ name }) => name === modal)
    for (const { fiber } of modals.reverse()) fiber.memoizedProps.onRequestClose?.()
    if (modals.length) await rest()
    const trouble = (require('@/app/lookAround') as typeof import('@/app/lookAround')).openRoute(to)
    if (trouble) findings.add(trouble)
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
