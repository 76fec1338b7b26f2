import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { isFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { capitalizeFirstLetter } from '@/shared/text'
import type { Id } from '@/store/records'

/** One stay of a child. Its times are texts: "09:05 am". */
export interface DaycareHistoryRecord {
  id?: Id
  in_out_id?: Id
  student_name?: string
  avatar?: string
  in_date?: number | string
  in_time?: string
  out_date?: number | string
  out_time?: string
}

export function HistoryRow({ record, onEdit }: { record: DaycareHistoryRecord; onEdit(): void }) {
  const name = capitalizeFirstLetter(record.student_name ?? '')
  return (
    <RowCard>
      <PersonRow
        name={name}
        picture={record.avatar}
        end={
          <View style={styles.end}>
            <Text kind="caption">{UnixToDate(record.in_date, 'dat')}</Text>
            <Press name={`Edit ${name}`} style={styles.pencil} onPress={onEdit}>
              <AppSvgIcon name="edit" customsize size={22} fill={inkOf()} />
            </Press>
          </View>
        }
      >
        <Time label="IN :" time={record.in_time} />
        <Time label="OUT :" time={record.out_time} />
      </PersonRow>
    </RowCard>
  )
}

const Time = ({ label, time }: { label: string; time?: string }) =>
  isFilled(time) && (
    <Text kind="detail">
      <Text tone="school">{label}</Text>
      {` ${time}`}
    </Text>
  )

const styles = StyleSheet.create({
  end: { alignItems: 'flex-end' },
  pencil: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
})
