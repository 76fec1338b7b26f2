import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { isSeen, unreadName } from '@/components/blocks/useReading'
import { Text } from '@/components/Text'
import { Colors, tintOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import { type HomeworkItem, sectionOf } from './sections'

/** What nobody has opened stands out. What has not begun can't be opened. */
export function HomeworkRow({ item, onOpen }: { item: HomeworkItem; onOpen(item: HomeworkItem): void }) {
  const section = sectionOf(item)
  const isUpcoming = section === 'upcoming'
  const isNew = !isUpcoming && !isSeen(item)
  const name = String(item.name ?? '')
  const status = isUpcoming ? 'Upcoming' : item.homework_status
  const lines = [
    section === 'active' ? nameFormater(item.subject_name) : item.subject_name,
    `${section === 'archieved' ? strings.created_date : strings.start_date} : ${UnixToDate(item.schedule_date, 'dat')}`,
    `${strings.end_date} : ${UnixToDate(item.end_date, 'dat')}`,
  ]
  return (
    <RowCard
      style={[styles.row, isNew && { backgroundColor: tintOf() }]}
      onPress={isUpcoming ? undefined : () => onOpen(item)}
    >
      <View style={styles.head}>
        <Text kind="name" accessibilityLabel={unreadName(isNew, name)} style={styles.name}>
          {nameFormater(isUpcoming ? name.trim() : name)}
        </Text>
        {isFilled(status) && (
          <View style={[styles.status, { backgroundColor: Colors.themeColor }]}>
            <Text kind="label" tone="onSchool" align="center">
              {status}
            </Text>
          </View>
        )}
      </View>
      {lines.filter(isFilled).map(line => (
        <Text key={line} kind="detail">
          {line}
        </Text>
      ))}
    </RowCard>
  )
}

const styles = StyleSheet.create({
  row: { gap: Space.tiny },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  name: { flex: 1 },
  status: {
    maxWidth: '45%',
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
    borderRadius: Radius.round,
  },
})
