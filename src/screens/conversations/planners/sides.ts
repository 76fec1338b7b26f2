import { useMemo } from 'react'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { indexNumber } from '@/shared/text'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { useSide } from '../useSide'

export interface PlannerRecord {
  id: Id
  subject_name?: string | null
  /** A family's records name their categories so, the staff's as `category` and `sub_category`. */
  category_name?: string | null
  sub_category_name?: string | null
  category?: string | null
  sub_category?: string | null
  created_at?: number | string | null
  view_status?: unknown
  attachment?: unknown
}

/** In what the planners of the two sides differ. A family's words are those of the language in use. */
const family = () => ({
  isStaff: false,
  listRecords: Services.communicationTableDataParent,
  category: 'category_name' as keyof PlannerRecord,
  subCategory: 'sub_category_name' as keyof PlannerRecord,
  numberOf: (place: number) => `${place}`,
  /** By which `download_role` names this user. */
  role: '3',
  words: {
    folders: 'Categories',
    category: strings.category,
    date: strings.date,
    filter: strings.filter_by,
    start: strings.start_date,
    end: strings.end_date,
    details: strings.details,
    addedBy: strings.added_by,
    message: `${strings.message} : `,
  },
})

export type PlannerSide = ReturnType<typeof family>

const staff = (isAdmin: boolean): PlannerSide => ({
  isStaff: true,
  listRecords: isAdmin ? Services.communicationTableDataAdmin : Services.staffCommunicationTableData,
  category: 'category',
  subCategory: 'sub_category',
  numberOf: indexNumber,
  role: isAdmin ? '1' : '2',
  words: {
    folders: strings.category,
    category: 'Category',
    date: 'Date',
    filter: 'Filter By',
    start: 'Start Date',
    end: 'End Date',
    details: 'Details',
    addedBy: 'Added by',
    message: 'Message :',
  },
})

export function usePlannerSide() {
  const side = useSide()
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  return useMemo(() => (side === 'Admin' ? staff(isAdmin) : family()), [side, isAdmin])
}

export interface DownloadRule {
  download_status?: string | null
  /** "0" for everybody, else the JSON text of a list of roles. */
  download_role?: string | number | null
}

/** A rule that can't be read allows nobody. */
export function mayDownload(
  { download_status, download_role }: DownloadRule,
  side: Pick<PlannerSide, 'isStaff' | 'role'>,
) {
  if (side.isStaff && download_status !== 'yes') return false
  if (`${download_role}` === '0') return true
  try {
    const roles: unknown = JSON.parse(`${download_role}`)
    return Array.isArray(roles) && roles.includes(side.role)
  } catch {
    return false
  }
}
