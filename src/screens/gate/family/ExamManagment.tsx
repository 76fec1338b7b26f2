import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { failureText, Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

interface HallTicketEntry {
  id: Id
  exam_name?: string
  category_name?: string
  start_date?: number | string
  end_date?: number | string
}

/** The child's hall tickets. */
export function ExamManagment({ navigation }: ParentScreen<'ExamParent'>) {
  const tab = useTab()
  const isUpcoming = tab.shown === 1
  const tickets = usePagedList<HallTicketEntry>(Services.ExamManagementHallTicketParentsSideList, {
    query: { type: isUpcoming ? 'active' : 'archive' },
    key: tab.key,
    when: 'focus',
  })
  const { run } = useAction()
  const download = useDownload()
  const generate = ({ id }: HallTicketEntry) =>
    run(() => Services.ExamManagementParentsSideHallTicketGenerate<{ download?: string } | null>({ id }), {
      ok: ({ data, message }) =>
        data?.download
          ? download(data.download)
          : setTimeout(() => tell({ title: 'Success', text: message, button: 'OK' }), 500),
      // The school refuses in words, as a rule because of open fees; a lost connection has none.
      fail: reason =>
        tell({
          title: 'Failed',
          text: failureText(reason),
          button: 'OK',
          after: typeof reason === 'string' ? () => navigation.navigate('Fees') : undefined,
        }),
    })

  return (
    <Page>
      <Header isBack title="Hall Ticket" onBack={navigation.goBack} />
      <TopTabs text1={strings.upcoming} text2={strings.completed} {...tab.bar} />
      <PagedList
        joined
        list={tickets}
        renderRow={ticket => (
          <TicketRow ticket={ticket} onView={isUpcoming ? () => generate(ticket) : undefined} />
        )}
      />
    </Page>
  )
}

const TicketRow = ({ ticket, onView }: { ticket: HallTicketEntry; onView?: () => void }) => (
  <RowCard style={styles.card}>
    <View style={styles.head}>
      <View style={styles.disc}>
        <AppSvgIcon name="ExamMan" fill={inkOf()} />
      </View>
      <View style={styles.names}>
        <Text kind="name">{ticket.exam_name}</Text>
        <Text kind="detail">{ticket.category_name}</Text>
      </View>
    </View>
    <Facts
      layout="pairs"
      lines={[
        ['Start Date', UnixToDate(ticket.start_date, 'dat')],
        ['End Date', UnixToDate(ticket.end_date, 'dat')],
      ]}
    />
    {onView && <SubmitButton title="View Hall Ticket" height={44} marginVertical={0} onPr={onView} />}
  </RowCard>
)

const styles = StyleSheet.create({
  card: { gap: Space.medium },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  names: { flex: 1, gap: Space.tiny },
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
    backgroundColor: Colors.backColor,
  },
})
