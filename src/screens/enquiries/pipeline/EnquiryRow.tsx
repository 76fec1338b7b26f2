/*
 * Draws one enquiry as a numbered card with the student's name, the status, and the date and time
 * on the right. The lead badge sits in the card's corner and hands a picked lead to `onLead`; the
 * remaining props, the press and the row marks, go on to the card unchanged.
 */
import { StyleSheet, View } from 'react-native'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { EnquiryRecord, NamedEntry } from '../enquiry'
import { badgeHeight, LeadBadge } from './LeadBadge'

interface Props extends RowMarks {
  enquiry: EnquiryRecord
  position: number
  onPress(): void
  onLead(lead: NamedEntry): Promise<void>
}

export const EnquiryRow = ({ enquiry, position, onLead, ...card }: Props) => (
  <RowCard {...card} corner={<LeadBadge name={enquiry.lead_status} onChange={onLead} />}>
    <NumberedRow
      position={position}
      name={enquiry.student_name}
      detail={enquiry.status}
      end={
        <View style={styles.when}>
          <Text kind="caption">{UnixToDate(enquiry.enquiry_date, 'dat')}</Text>
          <Text kind="caption">{UnixToDate(enquiry.enquiry_date, 'time')}</Text>
        </View>
      }
    />
  </RowCard>
)

/**
 * The bottom padding keeps a space as high as the badge free under the date and time. It is
 * derived from `badgeHeight`, so a change to the badge carries over to this row.
 */
const styles = StyleSheet.create({
  when: { alignItems: 'flex-end', minWidth: 80, paddingBottom: badgeHeight + Space.tiny },
})
