/*
 * Lists the feedback for staff, with a search, deletion and a way into a thread. `usePagedList`
 * holds the rows and `useSearch` gives the list that is drawn, while the menu and `remove` work on
 * the inbox itself. The same `access` goes to the list, to the menu and to the guard before a
 * thread is opened.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { inkFor } from '@/shared/textKinds'
import type { Id } from '@/store/records'
import { SearchBar, useSearch } from '../lists'

interface Received {
  feedback_id: Id
  sender_name?: string | null
  avatar?: string | null
  created_at?: number | string | null
  class?: string | null
  section?: string | null
  category_name?: string | null
  replied_by?: string | null
}

/**
 * Stands outside the component, so `useSearch` gets the same function at each render.
 */
const senderOf = (feedback: Received) => feedback.sender_name

/** What the families have told the school. */
export function Feedback({ navigation }: StaffScreen<'Feedback'>) {
  const access = useAccess('feedback')
  const inbox = usePagedList<Received>(Services.getFeedbackListAdmin, {
    when: 'focus',
    access,
    // Must name the same field that `remove` passes to `drop`, or a deleted row would not be
    // found.
    id: row => row.feedback_id,
  })
  const { found, box } = useSearch(inbox, senderOf)
  const { run } = useAction()

  // The question comes before the request, and the row is dropped only in `ok`, so a refused
  // deletion leaves it in the list.
  const remove = ({ feedback_id: id }: Received) =>
    run(() => Services.deleteFeedbackAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Feedback?', no: 'NO' },
      ok: () => inbox.drop(id),
    })
  const menu = useRowMenu(inbox, [{ name: 'Delete', needs: 'hasDeleteAccess', run: remove }], { access })
  // While a row is marked, a tap ends the marking and opens nothing. Otherwise the guard decides,
  // and the thread takes its title from `name` and loads its detail by `chatId`.
  const open = (data: Received) =>
    menu.marked.length > 0
      ? menu.unmark()
      : access.guard('hasViewAccess', () =>
          navigation.navigate('ReplyFeed', { name: data.sender_name, data, chatId: data.feedback_id }),
        )

  return (
    <Page>
      <SimpleHeader isBack title={strings.feedbacks} onBack={navigation.goBack} {...menu.header} />
      {!inbox.isClosed && <SearchBar placeholder="Search Feedback" {...box} />}
      <PagedList
        pull
        joined
        list={found}
        hint={menu.hint}
        renderRow={feedback => (
          <RowCard {...menu.row(feedback)} onPress={() => open(feedback)}>
            <FeedbackRow feedback={feedback} />
          </RowCard>
        )}
      />
    </Page>
  )
}

function FeedbackRow({ feedback }: { feedback: Received }) {
  // "III" and "A" give "III - A". With neither the text is empty, and the whole line is left out
  // rather than showing a bare "Grade".
  const grade = joinFilled([feedback.class, feedback.section], ' - ')
  return (
    <PersonRow
      size="small"
      name={feedback.sender_name}
      picture={feedback.avatar}
      besideName={<StatusBadge text={feedback.category_name} />}
    >
      <IconLine icon="Clock" text={momentOf(feedback.created_at)} />
      {grade !== '' && <IconLine icon="school" text={`Grade ${grade}`} />}
      {isFilled(feedback.replied_by) && <IconLine icon="reply" text={`Replied By: ${feedback.replied_by}`} />}
    </PersonRow>
  )
}

const IconLine = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.line}>
    <AppSvgIcon name={icon} customsize size={16} fill={inkFor('quiet')} />
    <Text kind="detail" style={styles.text}>
      {text}
    </Text>
  </View>
)

/**
 * Kept as one formatter because making one costs far more than using it. No time zone is set, so
 * the day is that of the device.
 */
const longDate = new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: 'long', year: 'numeric' })

/** "05 March 2026, 12:07 pm". The clock is the app's own: the British one calls noon "00". */
function momentOf(seconds: unknown) {
  const clock = UnixToDate(seconds, 'AMPM')
  // Has to be caught before the parts are taken: "--" would come apart into two dashes with no
  // third part, and `toLowerCase` would then throw.
  if (clock === '--') return clock
  const [hour, minutes, marker] = clock
  // `seconds` may come as text, hence `Number`, and the formatter wants milliseconds, so "1000"
  // becomes 1000000. Only the hour is padded here, 9 turning into "09"; the minutes go in as
  // `UnixToDate` gives them.
  return `${longDate.format(Number(seconds) * 1000)}, ${`${hour}`.padStart(2, '0')}:${minutes} ${marker.toLowerCase()}`
}

/**
 * The text takes the width the icon leaves, so a long line wraps inside the row instead of running
 * past it.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  text: { flex: 1 },
})
