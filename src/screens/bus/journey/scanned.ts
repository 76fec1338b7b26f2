import { codeParts } from '@/components/attendance/codeParts'
import { sameId } from '@/store/records'
import type { BusRouteStop } from '../records'

/** The child that a QR code names. A code without an id in it says nothing; any other that fits no child is invalid. */
export function scanned(text: string, stops: BusRouteStop[]) {
  const parts = codeParts(text)
  if (!parts) return 'invalid'
  const id = parts.length === 2 ? parts[1] : parts[parts.length - 2]
  if (!id) return undefined
  for (const stop of stops) {
    const student = stop.student_list.find(({ student_id }) => sameId(student_id, id))
    if (student) return stop.stop_id ? { id, stop, student } : 'invalid'
  }
  return 'invalid'
}
