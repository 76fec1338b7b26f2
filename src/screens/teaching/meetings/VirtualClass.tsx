/*
 * Lists online classes under two tabs and leads to joining, adding, editing, deleting and viewing
 * them. The tab sets both the status asked of the service and the grouping of the reply, and
 * `stageOf` then sorts each meeting by its own status. That stage also picks the form of the row:
 * an active one can be joined, an upcoming one shows its start, and one that is over opens its
 * details.
 */
import type { StaffScreen } from '@/app/routes'
import { byHeading, type Grouping } from '@/components/blocks/groups'
import { markSeen } from '@/components/blocks/markSeen'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { RowButton } from '@/components/buttons/RowButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { BadgeRow, initialOf } from '@/components/lists/BadgeRow'
import { openUrl } from '@/platform/app'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import { useEditAndDelete } from '../rowActions'
import type { Meeting } from './meeting'

/**
 * Any status other than these two, a missing one included, counts as over.
 */
const stageOf = ({ status }: Meeting) =>
  status === 'Published' ? 'Active' : status === 'Scheduled' ? 'Upcoming' : 'Over'

// Its status decides whether a meeting shows, whichever tab has asked for it.
const current = byHeading(['Active', 'Upcoming'], stageOf)
/**
 * A single group without a heading, as all its rows share one stage.
 */
const archived: Grouping<Meeting> = rows => [{ rows: rows.filter(meeting => stageOf(meeting) === 'Over') }]

/** The school's online classes: those to join or to come, and those that are over. */
export function VirtualClass({ navigation }: StaffScreen<'VirtualClass'>) {
  // Tabs count from 1 but the service's status from 0, so the first tab asks for 0 and the second
  // for 1.
  const { shown, key, bar } = useTab()
  const access = useAccess('virtualClasses')
  const meetings = usePagedList<Meeting>(Services.getVirtualMeetListAdmin, {
    query: { status: shown - 1 },
    key,
    access,
    when: 'focus',
  })
  const menu = useEditAndDelete(meetings, {
    access,
    // The row goes along with its id, since the form fills its values from both the row and the
    // stored meeting.
    edit: data => navigation.navigate('AddVirtualClass', { id: data.id, data, hasUpdateAccess: true }),
    question: 'Are you sure want to delete this Virtual Class ?',
    remove: Services.deleteVirtualMeetAdmin,
    fail: failedToDelete,
  })
  // Marking the meeting as seen and clearing the row's mark come before the access check, so they
  // happen even if the details stay closed.
  const open = (data: Meeting) => {
    markSeen(data.id, 'meeting')
    menu.unmark()
    access.guard('hasViewAccess', () => navigation.navigate('VirtualMeet', { data }))
  }
  // `key={shown}` mounts a new list for each tab, so nothing the list component keeps within
  // itself, such as how far it was scrolled, carries over to the other one.
  return (
    <Page>
      <Header isBack title={strings.virtual_classroom} onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1={strings.active} text2={strings.archieved} {...bar} />
      <PagedList
        key={shown}
        list={meetings}
        hint={menu.hint}
        joined
        pull
        groups={shown === 1 ? current : archived}
        renderRow={(meeting, position) => (
          <MeetingRow
            meeting={meeting}
            position={position}
            onOpen={() => open(meeting)}
            {...menu.row(meeting)}
          />
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddVirtualClass')} />
    </Page>
  )
}

interface RowProps extends RowMarks {
  meeting: Meeting
  position: number
  onOpen(): void
}

function MeetingRow({ meeting, position, onOpen, ...marks }: RowProps) {
  const { name, created_by, schedule_date, meeting_url } = meeting
  // The badge numbers rows from 1: position 0 shows "1". Props written after `{...row}` replace
  // those in it, which is how a meeting that is over gets its creator's initial instead.
  const row = { ...marks, badge: `${position + 1}`, name: nameFormater(name) }
  const start = UnixToDate(schedule_date)
  switch (stageOf(meeting)) {
    case 'Active': {
      const join = () => openUrl(meeting_url ?? '')
      return <BadgeRow {...row} control={<RowButton title="Join Now" onPr={join} />} />
    }
    case 'Upcoming':
      return <BadgeRow {...row} lines={[start]} />
    // The only kind of row that is given `onOpen`; the other two don't lead to the details.
    default:
      return (
        <BadgeRow
          {...row}
          badge={initialOf(created_by).toUpperCase()}
          lines={[created_by, start]}
          onPress={onOpen}
        />
      )
  }
}
