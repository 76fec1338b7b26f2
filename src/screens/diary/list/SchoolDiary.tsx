/*
 * Shows the diary as a paged list grouped by day, with search, filter, row menu and a button to
 * add. The typed search and the applied filter together form the query; the filter's draft stays
 * out of it. The list, the menu, the opening of a row and the add button share one access object,
 * so they go by the same rights.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import type { Option } from '@/components/base/options'
import { byDay } from '@/components/blocks/groups'
import { markSeen } from '@/components/blocks/markSeen'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { KindIcon } from '@/components/diary/KindIcon'
import { diaryKinds } from '@/components/diary/kinds'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { ListedEntry } from '../routes'
import { DiaryFilter, KindChips, nothingChosen, queryOf } from './DiaryFilter'

/**
 * An entry without created_date is grouped as time 0.
 */
const days = byDay<ListedEntry>(entry => entry.created_date ?? 0)

/** The entries of the school or of the daycare, day by day. */
export function SchoolDiary({ navigation }: StaffScreen<'SchoolDiary'>) {
  const access = useAccess('diary')
  const [search, setSearch] = useState('')
  const filter = useFilter(nothingChosen)
  // The forms lead back here after "POST", and asking on focus brings in the entry that was just
  // posted or corrected.
  const entries = usePagedList<ListedEntry>(Services.getDiaryListAdmin, {
    query: { search, ...queryOf(filter.applied) },
    key: filter.round,
    when: 'focus',
    access,
  })
  // The names serve only the filter's picker; once the list is closed, null is passed instead of a
  // query.
  const teachers = useOptions<Option>(Services.getTeacherDropdown, entries.isClosed ? null : {})
  const { run } = useAction()

  // Called only through access.guard, so an entry that may not be viewed is not marked as seen
  // either.
  const open = (data: ListedEntry) => {
    markSeen(data.id, 'schoolDiary')
    navigation.navigate('ViewDiary', { data })
  }
  // A kind's name is also the name of its form's screen. An entry whose name matches no kind has
  // no form to go to, and nothing happens.
  const edit = ({ id, name }: ListedEntry) => {
    const kind = diaryKinds.find(each => each.name === name)
    if (kind) navigation.navigate(kind.name, { SelectedID: id, hasUpdateAccess: true })
  }
  // The row is dropped only after the service has agreed, so a refused delete leaves it in place
  // to be tried again.
  const remove = ({ id }: ListedEntry) =>
    run(() => Services.deleteDiaryAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Diary ?', no: 'NO' },
      ok: () => entries.drop(id),
      fail: failedToDelete,
    })
  // The header, the hint and the rows below all take their part from this one menu, so that the
  // marked row and the action chosen for it belong together.
  const menu = useRowMenu(
    entries,
    [
      { name: 'Edit', ...editRight, run: edit },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
    ],
    { access },
  )

  return (
    <Page>
      <Header isBack title={strings.school_diary} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        joined
        list={entries}
        hint={menu.hint}
        groups={days}
        header={
          <View>
            <TextBoxWithFilter placeholder="Search..." onTextChange={setSearch} {...filter.button} />
            <KindChips filter={filter} />
          </View>
        }
        renderRow={entry => (
          <RowCard
            {...menu.row(entry)}
            style={styles.row}
            onPress={() => access.guard('hasViewAccess', () => open(entry))}
          >
            <KindIcon kind={entry.name} size={30} />
            <View style={styles.texts}>
              <Text kind="name">{entry.name}</Text>
              <Text kind="detail">{entry.added_by}</Text>
            </View>
            <Text kind="caption" tone="school">
              {UnixToDate(entry.created_date)}
            </Text>
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('ActivityOption')} />
      <DiaryFilter filter={filter} teachers={teachers} />
    </Page>
  )
}

/**
 * The texts take up the width that is left, which pushes the date to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
