import { type ReactNode, useSyncExternalStore } from 'react'

interface AlertButton {
  text: string
  onPress?(): void
  /** The way out, which the phone's back button and the Escape key take. */
  style?: 'cancel'
}
export interface Alert {
  id: number
  title: string
  message?: string
  buttons: AlertButton[]
}
export interface Toast {
  id: number
  text: string
  ms: number
}
interface Page {
  id: number
  content: ReactNode
}

let shown = { alerts: [] as Alert[], toasts: [] as Toast[], pages: [] as Page[], isCovered: false }
let lastId = 0
const listeners = new Set<() => void>()

function change(next: Partial<typeof shown>) {
  shown = { ...shown, ...next }
  for (const tell of listeners) tell()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
const current = () => shown
export const useOverlays = () => useSyncExternalStore(subscribe, current, current)

/** Alerts are shown one at a time: the next one waits for the answer to the one before. */
export function alert(title: string, message?: string, buttons?: AlertButton[]): void {
  const answers = buttons?.length ? buttons : [{ text: 'OK' }]
  change({ alerts: [...shown.alerts, { id: ++lastId, title, message, buttons: answers }] })
}

/** Takes the alert away, then does what its button says; a second press comes too late. */
export function answer(alert: Alert, button: AlertButton) {
  if (shown.alerts[0] !== alert) return
  change({ alerts: shown.alerts.slice(1) })
  button.onPress?.()
}

/** The button that leaves everything as it is, if the alert has one. */
export const wayOut = ({ buttons }: Alert) =>
  buttons.find(({ style }) => style === 'cancel') ??
  buttons.find(({ text }) => /^(no|cancel)$/i.test(text.trim())) ??
  buttons.find(({ onPress }) => !onPress)

/** A line of text that leaves by itself. */
export function toast(text: string, ms: number): void {
  change({ toasts: [...shown.toasts, { id: ++lastId, text, ms }] })
}

export const endToast = (toast: Toast) => change({ toasts: shown.toasts.filter(each => each !== toast) })

/** Puts the start picture over the app, or takes it away. */
export function cover(isCovered: boolean) {
  if (isCovered !== shown.isCovered) change({ isCovered })
}

/** Draws something over the whole app that belongs to no screen; the answer takes it away again. */
export function present(content: ReactNode): () => void {
  const page = { id: ++lastId, content }
  change({ pages: [...shown.pages, page] })
  return () => change({ pages: shown.pages.filter(each => each !== page) })
}
