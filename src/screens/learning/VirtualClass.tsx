/*
 * Lists a student's online classes under two tabs, current and archived, and lets the student join
 * one that is on. Two paged lists are loaded side by side and merged, and each tab then picks its
 * rows from the whole by status. So a meeting that the current list still brings after its end
 * stands in the archived tab. Since either tab can hold rows of both lists, a pull asks both to
 * load again.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { byHeading } from '@/components/blocks/groups'
import { joinFilled } from '@/components/blocks/isFilled'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { unknownOf } from '@/components/blocks/pages'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { RowButton } from '@/components/buttons/RowButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { BadgeRow, initialOf } from '@/components/lists/BadgeRow'
import { openUrl } from '@/platform/app'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Radius } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

interface Meeting {
  id: Id
  name?: string
  created_by?: string
  /** "Published" is on and "Scheduled" to come; anything else is over. */
  status?: string
  meeting_url?: string
  schedule_date?: number
  created_at?: number
  attend_status?: string
}

/**
 * A missing or unknown status counts as over too, so such a meeting lands in the archived tab and
 * is not lost from both.
 */
const isOver = ({ status }: Meeting) => status !== 'Published' && status !== 'Scheduled'
/**
 * Only this exact text counts as missed; with any other value, or none, the row reads "Attended".
 */
const hasMissed = ({ attend_status }: Meeting) => attend_status === 'Not Attended'
// A small phone breaks the line before both words.
const attendanceOf = (meeting: Meeting) => (hasMissed(meeting) ? 'Not\u00a0Attended' : 'Attended')
/**
 * Used for the current tab alone, where a meeting that is not "Published" can only be "Scheduled".
 */
const headingOf = ({ status }: Meeting) => (status === 'Published' ? strings.active : strings.upcoming)

/** Within the press: a browser opens no window after a wait. */
function join({ id, meeting_url }: Meeting) {
  // Not awaited, so that the link still opens within the same press.
  markSeen(id, 'meeting')
  if (meeting_url) openUrl(meeting_url)
}

/** A student's online classes. Its status decides a meeting's tab, whichever list has brought it. */
export function VirtualClass({ navigation }: ParentScreen<'VirtualClassRoom'>) {
  const { shown, bar } = useTab()
  const isCurrent = shown === 1
  const current = usePagedList<Meeting>(Services.getVirtualMeetListParent)
  const archived = usePagedList<Meeting>(Services.getArchivedVirtualMeetListParent)
  // A meeting that both lists bring must stand once, or its row would show twice. That is why the
  // archived rows go through unknownOf, which is given the current rows and their way of telling
  // ids.
  const all = [...current.rows, ...unknownOf(archived.rows, current.rows, current.idOf)]
  // Takes everything from the shown tab's own list except the rows and the pull, which have to
  // come after the spread to replace its own. The filter compares two booleans: on the current tab
  // it keeps meetings that are not over, on the archived tab those that are.
  const list = {
    ...(isCurrent ? current : archived),
    rows: all.filter(meeting => isOver(meeting) !== isCurrent),
    pull() {
      archived.pull()
      current.pull()
    },
  }
  return (
    <Page>
      <SimpleHeader isBack title={strings.virtual_classroom} onBack={navigation.goBack} />
      <TopTabs text1={strings.active} text2={strings.archieved} {...bar} />
      <PagedList
        key={shown}
        list={list}
        joined
        pull
        groups={isCurrent ? byHeading([strings.active, strings.upcoming], headingOf) : undefined}
        renderRow={meeting => (
          <BadgeRow
            badge={isOver(meeting) ? initialOf(meeting.created_by).toUpperCase() : initialOf(meeting.name)}
            name={nameFormater(meeting.name)}
            lines={[
              meeting.created_by,
              meeting.status === 'Scheduled' && UnixToDate(meeting.schedule_date),
              isOver(meeting) && joinFilled([UnixToDate(meeting.created_at), attendanceOf(meeting)]),
            ]}
            end={<End meeting={meeting} />}
          />
        )}
      />
    </Page>
  )
}

/**
 * What stands at the end of a row: a button while the meeting is on, nothing while it is to come,
 * and a dot coloured by attendance once it is over. The last case needs no test of its own, as
 * both other states have returned by then.
 */
function End({ meeting }: { meeting: Meeting }) {
  if (meeting.status === 'Published') return <RowButton title="Join Now" onPr={() => join(meeting)} />
  if (meeting.status === 'Scheduled') return null
  const { fill } = StatusColors[hasMissed(meeting) ? 'bad' : 'good']
  return <View style={[styles.dot, { backgroundColor: fill }]} />
}

const styles = StyleSheet.create({ dot: { width: 10, height: 10, borderRadius: Radius.round } })
