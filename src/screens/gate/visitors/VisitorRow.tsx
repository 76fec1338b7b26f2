import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { SelectedItemView } from '@/components/buttons/SelectedItemView'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface VisitorEntry {
  id: Id
  name?: string
  to_meet?: string
  phone?: string
  reason?: string
  total_visitors?: Id
  in_time?: Id
  /** Empty, or the text "null", until the visitor has left. */
  out_time?: Id | null
  created_at: Id
}

interface Props extends RowMarks {
  visitor: VisitorEntry
  isOpen: boolean
  onPress(): void
  onCheckOut(): void
}

export function VisitorRow({ visitor, isOpen, isMarked, onPress, onLongPress, onUnmark, onCheckOut }: Props) {
  const hasLeft = isFilled(visitor.out_time)
  return (
    <View style={isOpen && { backgroundColor: pSBC(0.9, Colors.themeColor) }}>
      <Press aria-expanded={isOpen} style={styles.head} {...{ onPress, onLongPress }}>
        <PersonRow
          size="small"
          name={visitor.name}
          end={
            <>
              <Text kind="detail">{UnixToDate(visitor.created_at, 'time')}</Text>
              <Glyph name={isOpen ? 'down' : 'forward'} size={20} />
            </>
          }
        />
      </Press>
      {isOpen && (
        <View style={styles.more}>
          <Facts
            lines={[
              ['Reason :', visitor.reason],
              ['To Meet :', visitor.to_meet],
              ['Total Visitors :', visitor.total_visitors],
              ['Mobile Number :', visitor.phone],
              ['In Time :', UnixToDate(visitor.in_time, 'time')],
            ]}
          />
          <Press style={styles.checkOut} onPress={onCheckOut}>
            <Text
              kind={hasLeft ? 'detail' : 'label'}
              tone={hasLeft ? 'quiet' : 'school'}
              style={styles.caption}
            >
              Check out :
            </Text>
            <Text kind="label" tone={hasLeft ? 'school' : 'quiet'} style={hasLeft && styles.link}>
              {hasLeft ? UnixToDate(visitor.out_time, 'time') : 'Out Time'}
            </Text>
          </Press>
        </View>
      )}
      {isMarked && <SelectedItemView onPress={onUnmark} />}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: Space.large, paddingVertical: Space.medium },
  more: {
    marginHorizontal: Space.large,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  checkOut: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  caption: { width: '38%' },
  link: { textDecorationLine: 'underline' },
})
