/*
 * Lists the moods sent in, with a search box, deletion and a way into the conversation about each.
 * The full list and its paging come from `moods`; the search narrows the rows on the phone and is
 * not sent to the service. The menu and the delete work on the full list, while the page draws the
 * narrowed one. Both deleting and opening use `feedback_id`.
 */
import { useMemo, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'

interface MoodEntry {
  /** The thread in which the mood is talked about. */
  feedback_id: Id
  name?: string
  /**
   * What the search looks through, and the name handed to `ReplyFeed`. It may be null.
   */
  sender_name?: string | null
  created_at?: number | string
}

/**
 * Compares in lower case, so "tea" finds "Teacher". An empty search keeps every row, as each text
 * includes the empty one. A missing sender counts as empty text and drops out once something is
 * typed.
 */
const sentBy = (moods: MoodEntry[], search: string) =>
  moods.filter(({ sender_name }) => `${sender_name ?? ''}`.toLowerCase().includes(search.toLowerCase()))

export function DayMoods({ navigation }: StaffScreen<'DayMoods'>) {
  const access = useAccess('feedback')
  const moods = usePagedList<MoodEntry>(Services.daycareMoodTableDataAdmin, {
    access,
    when: 'focus',
    id: mood => mood.feedback_id,
  })
  const [search, setSearch] = useState('')
  // Filters again when the rows or the search change, not on other renders such as those from
  // marking.
  const rows = useMemo(() => sentBy(moods.rows, search), [moods.rows, search])

  const { run } = useAction()
  const remove = ({ feedback_id: id }: MoodEntry) =>
    run(() => Services.deleteFeedbackAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Feedback?', no: 'NO' },
      // Drops the mood from the full list, from which the narrowed rows are then worked out again.
      ok: () => moods.drop(id),
    })
  const menu = useRowMenu(moods, [{ name: 'Delete', needs: 'hasDeleteAccess', run: remove }], { access })
  // While rows are marked, a press clears the marks and opens nothing. The early return matters:
  // without it the same press would also go on to the access check.
  const open = (mood: MoodEntry) => {
    if (menu.marked.length > 0) return menu.unmark()
    // The thread's id goes along as `chatId`, next to the whole record.
    access.guard('hasViewAccess', () =>
      navigation.navigate('ReplyFeed', { name: mood.sender_name, data: mood, chatId: mood.feedback_id }),
    )
  }

  return (
    <Page>
      <SimpleHeader isBack title="Moods" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        list={{ ...moods, rows }}
        hint={menu.hint}
        header={
          <TextBoxWithFilter hideFilter placeholder="Search moods" value={search} onTextChange={setSearch} />
        }
        renderRow={mood => (
          <RowCard {...menu.row(mood)} onPress={() => open(mood)}>
            <PersonRow name={mood.name} lines={[UnixToDate(mood.created_at)]} />
          </RowCard>
        )}
      />
    </Page>
  )
}
