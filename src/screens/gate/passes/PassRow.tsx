/*
 * Draws one gate pass as a card with the student on top and the facts of the pass below. The
 * status line appears only when showsStatus is set and takes its badge from badgeOf; the remaining
 * props go on to the card.
 */
import type { ComponentProps } from 'react'
import { Facts } from '@/components/blocks/Facts'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { type Badge, StatusBadge } from '@/components/blocks/StatusBadge'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { GatePassRecord } from './records'

interface Props extends Omit<ComponentProps<typeof RowCard>, 'children'> {
  pass: GatePassRecord
  showsStatus: boolean
}

/**
 * Maps the service's status to a badge. The match is exact, so 'Approved' gives good, while
 * 'approved' or undefined gives the waiting badge Pending.
 */
export const badgeOf = (text?: string): Badge =>
  text === 'Approved' || text === 'Rejected'
    ? { text, status: text === 'Approved' ? 'good' : 'bad' }
    : { text: 'Pending', status: 'waiting' }

export const PassRow = ({ pass, showsStatus, ...card }: Props) => (
  <RowCard {...card} style={{ gap: Space.medium }}>
    <PersonRow size="small" name={pass.student_name} picture={pass.student_photo} />
    <Facts
      layout="end"
      lines={[
        ['Gatepass Number : ', pass.pass_no],
        ['Issued on : ', UnixToDate(pass.issued_on)],
        ['Issued By : ', pass.issued_by],
        showsStatus && ['Gatepass Status : ', <StatusBadge key="status" {...badgeOf(pass.status)} />],
      ]}
    />
  </RowCard>
)
