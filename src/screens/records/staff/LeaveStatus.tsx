import { StatusBadge } from '@/components/blocks/StatusBadge'
import type { Status } from '@/shared/status'
import type { Id } from '@/store/records'

export interface StaffLeaveRequest {
  id: Id
  name?: string
  designation?: string
  image?: string
  status?: string
  start_date?: string
  end_date?: string
  reason?: string
  attachment?: string
}

const looks: Record<string, Status | undefined> = { Pending: 'neutral', Rejected: 'bad', rejected: 'bad' }

/** How a request stands, in the service's word. */
export const LeaveStatus = ({ status }: { status?: string }) => (
  <StatusBadge text={status} status={looks[`${status}`] ?? 'good'} />
)
