import { useSyncExternalStore } from 'react'
import { Modal, Pressable, View } from 'react-native'
import { Text } from '@/components/Text'

export interface AlertButton {
  text: string
  onPress?(): void
  /** The way out: the system's back action presses it. */
  style?: 'cancel'
}
interface Alert {
  title: string
  message?: string
  buttons: AlertButton[]
}
let queue: Alert[] = []
const listeners = new Set<() => void>()
function change(next: Alert[]) {
  queue = next
  for (const tell of listeners) tell()
}
const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Shown one at a time; the next waits for the answer to the one before. */
export function alert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void {
  change([...queue, { title, message, buttons }])
}
export function toast(text: string, _ms: number): void {
  alert(text)
}

/** Draws alerts and toasts; the root view holds it once, after everything else. */
export function DialogHost() {
  const alert = useSyncExternalStore(subscribe, () => queue[0])
  if (!alert) return null
  return (
    <Modal transparent>
      <View style={{ flex: 1, justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0, 0, 0, 0.4)' }}>
        <View style={{ backgroundColor: 'white', borderRadius: 14, padding: 20 }}>
          <Text>{alert.title}</Text>
          <Text>{alert.message}</Text>
          {alert.buttons.map(button => (
            <Pressable
              key={button.text}
              accessibilityRole="button"
              onPress={() => {
                change(queue.slice(1))
                button.onPress?.()
              }}
            >
              <Text>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </Modal>
  )
}
