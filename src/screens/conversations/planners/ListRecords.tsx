/*
 * Lists planner records page by page under day headings and opens one on a tap. The route's ids,
 * the applied filter and the search text go into the query, which usePagedList passes to the list
 * service that usePlannerSide picked. The loaded rows run through `days` for their headings and
 * then to RecordRow, whose press comes back up to `open`. That handler marks an unseen record as
 * seen before it navigates.
 */
import { memo, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { byDay, type Grouping } from '@/components/blocks/groups'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { rowsOf } from '@/components/blocks/pages'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { Colors, inkOf, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { send } from '@/store'
import { SearchBar } from '../lists'
import { PlannerRow } from './PlannerRow'
import { type Choices, RecordFilter } from './RecordFilter'
import { type PlannerRecord, type PlannerSide, usePlannerSide } from './sides'

/** A record without a time stands last. */
const days: Grouping<PlannerRecord> = records => [
  ...byDay<PlannerRecord>(record => record.created_at ?? 0)(records),
  { heading: '--', rows: records.filter(record => UnixToDate(record.created_at) === '--') },
]

/** The planners and announcements by day, for either side. */
export function ListRecords({ navigation, route }: ParentScreen<'ListRecords'>) {
  // Params may be missing altogether; then no category is preset and the title falls back to
  // "Planners".
  const { catid, cname, subid } = route.params ?? {}
  const side = usePlannerSide()
  const [search, setSearch] = useState('')
  const filter = useFilter<Choices>({})
  // A route id counts only while the applied filter leaves its key undefined: opened with catid 1
  // and filtered to category 3, the list asks for 3. The sheet edits `draft`, so this reads
  // `applied`.
  const { category_id = catid, sub_category_id = subid } = filter.applied
  const records = usePagedList<PlannerRecord>(
    async params => {
      const reply = await side.listRecords<PlannerRecord[]>(params)
      // Each page is turned by itself, so that a later one adds below the rows of its day that are shown.
      return { ...reply, data: rowsOf(reply).reverse() }
    },
    { filter, query: { category_id, sub_category_id, search } },
  )

  const { change } = records
  const open = useCallback(
    ({ id, view_status }: PlannerRecord) => {
      // A record that is already seen skips all three steps, so a second tap neither logs nor
      // counts it again.
      if (!isOn(view_status)) {
        // Not awaited: a refusal raises an alert while the steps below go on, and nothing here
        // takes them back.
        markSeen(id, 'communication', undefined, reason => alert(failureText(reason)))
        send({ type: 'REMOVE_COUNTERS', payload: { type: 'planner', counter: 1 } })
        // Updates the loaded row in place, so it loses its highlight and the next tap finds it
        // seen without a reload.
        change(id, { view_status: 1 })
      }
      navigation.navigate('ListDataCommunicationsShow', { id })
    },
    [change, navigation],
  )

  return (
    <Page>
      <Header isBack title={cname || 'Planners'} onBack={navigation.goBack} />
      <SearchBar value={search} onTextChange={setSearch} {...filter.button} />
      <PagedList
        joined
        list={records}
        groups={days}
        renderRow={(record, place) => <RecordRow record={record} place={place} side={side} onOpen={open} />}
      />
      <RecordFilter filter={filter} words={side.words} />
    </Page>
  )
}

interface RowProps {
  record: PlannerRecord
  place: number
  side: PlannerSide
  onOpen(record: PlannerRecord): void
}

/**
 * memo helps only while the props keep their identity, which is why `open` comes from useCallback
 * and receives the record as an argument.
 */
const RecordRow = memo(({ record, place, side, onOpen }: RowProps) => {
  const isNew = !isOn(record.view_status)
  // An attachment is either a list or a flag: [] shows no pin, a list with one entry does, and
  // other values are left to isOn.
  const hasFile = Array.isArray(record.attachment) ? record.attachment.length > 0 : isOn(record.attachment)
  return (
    <PlannerRow
      number={side.numberOf(place + 1)}
      onPress={() => onOpen(record)}
      style={isNew && { backgroundColor: pSBC(0.8, Colors.themeColor, undefined, true) }}
      squareStyle={isNew && !side.isStaff && { backgroundColor: Colors.white }}
    >
      <View style={styles.first}>
        <Text kind="name" tone="school" style={styles.subject}>
          {record.subject_name}
        </Text>
        {hasFile && <AppSvgIcon name="Pin" customsize size={20} fill={inkOf()} />}
      </View>
      <Text kind="detail">{`${side.words.category} : ${record[side.category] ?? ''}`}</Text>
      <Text kind="detail">{`Sub category : ${record[side.subCategory] ?? ''}`}</Text>
      <Text kind="detail">{`${side.words.date} : ${UnixToDate(record.created_at)}`}</Text>
    </PlannerRow>
  )
})

const styles = StyleSheet.create({
  first: { flexDirection: 'row', gap: Space.small },
  subject: { flex: 1 },
})
