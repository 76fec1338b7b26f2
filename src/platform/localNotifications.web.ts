/*
 * Shows notices through the browser and keeps the planned ones as timers of the open page.
 * `schedule` puts a timer into `waiting` under the notification's id; when it runs out, `show`
 * displays the notice, and a click on that passes its data to the listeners added by `onTap`.
 */
import type { LocalNotification } from './localNotifications'

export type { LocalNotification }

type Payload = Record<string, unknown>

/** What waits for its time; a closed page forgets it. */
const waiting = new Map<string, ReturnType<typeof setTimeout>>()
const listeners = new Set<(data: Payload) => void>()
// A browser's timer takes no more.
const longest = 2 ** 31 - 1

export const createChannel = async (_id: string, _sound: string) => {}

/** Shows the browser's own notice, where the user has allowed that. */
export async function show({ id, title, message, data = {} }: LocalNotification) {
  if (globalThis.Notification?.permission !== 'granted') return
  const notice = new Notification(title, { body: message, tag: id })
  notice.onclick = () => {
    window.focus()
    notice.close()
    for (const tell of listeners) tell(data)
  }
}

export async function schedule(notification: LocalNotification, at: Date) {
  const { id = crypto.getRandomValues(new Uint32Array(2)).join('') } = notification
  // Otherwise an earlier timer with this id would still fire beside the new one.
  await cancel(id)
  const wait = at.getTime() - Date.now()
  // The limit is about 24.8 days; a longer wait would overflow and fire at once. A time already
  // past fires right away.
  if (wait > longest) return
  const timer = setTimeout(() => {
    waiting.delete(id)
    show({ ...notification, id })
  }, wait)
  waiting.set(id, timer)
}

async function cancel(id: string) {
  clearTimeout(waiting.get(id))
  waiting.delete(id)
}

export async function cancelAll() {
  // A map allows entries to be deleted while its keys are walked through.
  for (const id of waiting.keys()) await cancel(id)
}

export function onTap(listener: (data: Payload) => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
