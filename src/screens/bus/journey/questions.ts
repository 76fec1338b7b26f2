import { joinFilled } from '@/components/blocks/isFilled'
import type { BusRouteStop } from '../records'
import { isAboard, isMarked, isPresent } from '../stops'

const counted = (count: number, one: string, many: string) => `${count} ${count === 1 ? one : many}`
const childrenOf = (stops: BusRouteStop[]) => stops.flatMap(({ student_list }) => student_list)
const unmarkedOf = (stops: BusRouteStop[]) => childrenOf(stops).filter(child => !isMarked(child))

/** What taking the ticked children on at school will do. */
export function boardingText(stops: BusRouteStop[]) {
  // "Select All" ticks those on the bus, too.
  const boarding = childrenOf(stops).filter(child => child.isSelected && !isPresent(child)).length
  const absent = unmarkedOf(stops).filter(({ isSelected }) => !isSelected).length
  const parts = [`${counted(boarding, 'gets', 'get')} on`, absent > 0 && `${absent} will be marked absent`]
  return joinFilled(parts, ', ')
}

export function dropAtSchoolText(stops: BusRouteStop[] = []) {
  const names = unmarkedOf(stops).map(({ student_name }) => student_name)
  const absent = `${counted(names.length, 'student', 'students')} will be marked absent: ${joinFilled(names, ', ')}.`
  return joinFilled([names.length > 0 && absent, 'Continue?'], ' ')
}

export function endText(stops: BusRouteStop[] = []) {
  const aboard = childrenOf(stops).filter(isAboard).length
  const parts = [
    aboard > 0 && `${counted(aboard, 'student has', 'students have')} not been dropped.`,
    unmarkedOf(stops).length > 0 && 'Students who were not picked up from school will count as absent.',
    'Continue?',
  ]
  return joinFilled(parts, ' ')
}
