import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'
import { askToEnd, EndButton, isOpen, NewConversation, RoomForEnd } from '../listActions'
import { SearchBar, useSearch } from '../lists'
import { useModuleAccess } from '../useModuleAccess'

interface Group {
  id: Id
  name?: string | null
  avatar?: string | null
  added_by?: string | null
  msg?: string | null
  created_date?: number | string | null
  chat_end?: string
  /** A list, its JSON text, or ids with commas between them. */
  staff_id?: unknown
  student_name?: string | null
}

const nameOf = (group: Group) => group.name

/** The meeting rooms: conversations among the staff. */
export function Meet({ navigation }: StaffScreen<'Meet'>) {
  const { access, hasAccess } = useModuleAccess('meetingRooms')
  const groups = usePagedList<Group>(Services.meetingRoomTableDataAdmin, { when: 'focus', access })
  const { found, box } = useSearch(groups, nameOf)
  const { run } = useAction()

  const remove = ({ id }: Group) =>
    run(() => Services.meetingRoomDestroyAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this group ?', no: 'NO' },
      ok: () => groups.drop(id),
      fail: failedToDelete,
    })
  const menu = useRowMenu(groups, [{ name: 'Delete', run: remove }])
  const end = ({ id, student_name, name }: Group) =>
    run(() => Services.meetingRoomChatEndAdmin({ id }), {
      ask: askToEnd(student_name || name),
      ok: groups.reload,
    })
  const open = ({ id, name, chat_end, staff_id }: Group) => {
    if (menu.marked.length > 0) return
    access.guard('hasViewAccess', () =>
      navigation.navigate('ChatX', { name, chatId: id, chat_end, fromMeet: true, staffId: staff_id }),
    )
  }

  return (
    <Page>
      <SimpleHeader isBack title={strings.meeting_room} onBack={navigation.goBack} {...menu.header} />
      {!groups.isClosed && <SearchBar placeholder={strings.search_comment} {...box} />}
      <PagedList
        joined
        pull={hasAccess}
        list={found}
        hint={access.isAdmin ? menu.hint : undefined}
        renderRow={group => {
          const mayEnd = access.isAdmin && isOpen(group.chat_end)
          return (
            <RowCard
              {...(access.isAdmin && menu.row(group))}
              onPress={() => open(group)}
              corner={mayEnd && <EndButton title="End" onPress={() => end(group)} />}
            >
              <GroupRow group={group} mayEnd={mayEnd} />
            </RowCard>
          )
        }}
      />
      <NewConversation access={access} go={() => navigation.navigate('AddGroup')} />
    </Page>
  )
}

const GroupRow = ({ group, mayEnd }: { group: Group; mayEnd: boolean }) => (
  <PersonRow
    size="small"
    name={group.name || 'No Name'}
    picture={group.avatar}
    besideName={<Text kind="caption">{UnixToDate(group.created_date)}</Text>}
  >
    <Fact caption="Created by :" value={group.added_by} />
    <View style={styles.below}>
      <View style={styles.message}>
        <Fact caption="Mesage :" value={group.msg} />
      </View>
      {mayEnd && <RoomForEnd title="End" />}
    </View>
  </PersonRow>
)

const Fact = ({ caption, value }: { caption: string; value?: string | null }) => (
  <Text kind="detail" numberOfLines={1}>
    {caption} <Text tone="school">{nameFormater(`${value ?? ''}`)}</Text>
  </Text>
)

const styles = StyleSheet.create({
  below: { flexDirection: 'row', gap: Space.small },
  message: { flex: 1 },
})
