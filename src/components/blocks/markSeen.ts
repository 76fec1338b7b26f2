import { Services } from '@/services'
import { senderOfAccount } from '@/store'
import type { CounterKind } from '@/store/common'

const running = new Set<string>()

/**
 * Tells the service that an item has been read and lowers its unread counter. Resolves with true when the item
 * counts as read from now on; pressing twice reports it once. A failure is silent unless `onFailure` tells it.
 */
export async function markSeen(
  id: string | number,
  moduleName: string,
  counter?: CounterKind,
  onFailure?: (reason: unknown) => void,
): Promise<boolean> {
  const key = `${moduleName} ${id}`
  if (running.has(key)) return false
  running.add(key)
  const send = senderOfAccount()
  try {
    await Services.studentUpdateLog({ id, module_name: moduleName })
    if (counter) send({ type: 'REMOVE_COUNTERS', payload: { type: counter, counter: 1 } })
    return true
  } catch (reason) {
    onFailure?.(reason)
    return false
  } finally {
    running.delete(key)
  }
}
