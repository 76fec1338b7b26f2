export const isConnected = async (): Promise<boolean | null> => navigator.onLine

export function onChange(listener: (connected: boolean | null) => void) {
  const tell = () => listener(navigator.onLine)
  // The phones' twin tells the present state at once, too.
  queueMicrotask(tell)
  window.addEventListener('online', tell)
  window.addEventListener('offline', tell)
  return () => {
    window.removeEventListener('online', tell)
    window.removeEventListener('offline', tell)
  }
}
