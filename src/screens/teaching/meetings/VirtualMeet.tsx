/*
 * Shows the details of one online class and, below them, its classes with the attendance of each
 * student. The route's row only supplies the id; everything on the page comes from the record
 * loaded with it. Until that record is there, `Awaited` takes the place of the content.
 * `useClassTree` turns the record's classes into the props that drive the accordion, which calls
 * `Attendance` for each student it draws.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { Header } from '@/components/headers/Header'
import { Accordion, type RecipientClass, type RecipientStudent } from '@/components/lists/Accordion'
import { useClassTree } from '@/components/lists/useClassTree'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { FullCard, Labelled } from '../Details'

interface Details {
  meeting_name?: string
  schedule_date?: number | string
  meeting_expired?: number | string
  hours?: string
  minutes?: string
  created_by?: string
  classData?: RecipientClass[]
}

/**
 * Gives false rather than a text for a missing time, so that no date is made up from nothing.
 */
const timeOf = (seconds?: number | string) => isFilled(seconds) && UnixToDate(seconds)
/**
 * One filled part is enough, and the other then counts as 0: hours '1' without minutes reads "1
 * hours 0 minutes". With neither there is no duration, and the result is false.
 */
const durationOf = ({ hours, minutes }: Details) =>
  [hours, minutes].some(isFilled) && `${hours || 0} hours ${minutes || 0} minutes`

/** An online class that is over, and who attended it. */
export function VirtualMeet({ navigation, route }: StaffScreen<'VirtualMeet'>) {
  const record = useStored<Details>(Services.viewVirtualMeetAdmin, { id: route.params.data.id })
  const meeting = record.data
  // Called before the record has arrived as well, because a hook can't wait behind a condition;
  // `listOf` stands between it and the missing class data.
  const tree = useClassTree(listOf(meeting?.classData), { many: true })
  return (
    <Page>
      <Header isBack title="Meeting Details" onBack={navigation.goBack} />
      {meeting ? (
        <Column>
          <Card gap={Space.small}>
            <Labelled label="Meeting Name : " value={meeting.meeting_name} />
            <Labelled label="Start date : " value={timeOf(meeting.schedule_date)} />
            <Labelled label="End date : " value={timeOf(meeting.meeting_expired)} />
            <Labelled label="Duration : " value={durationOf(meeting)} />
            <Labelled label="Added By : " value={meeting.created_by} />
          </Card>
          <MeetingAttendanceAccordion {...tree} />
        </Column>
      ) : (
        <Awaited record={record} />
      )}
    </Page>
  )
}

/**
 * Takes the whole result of `useClassTree` as its props and hands it on unchanged, so the tree's
 * state stays with the page.
 */
const MeetingAttendanceAccordion = (tree: ReturnType<typeof useClassTree<RecipientClass>>) => (
  <FullCard>
    <Accordion<RecipientStudent>
      withStudents
      {...tree}
      renderStudent={student => <Attendance {...student} />}
    />
  </FullCard>
)

function Attendance({ name, view_status }: RecipientStudent) {
  // Only this exact text counts as missed. Any other status, even a missing one, is shown as
  // attended, with the green or otherwise "good" dot.
  const hasMissed = view_status === 'Not Attended'
  return (
    <View style={styles.student}>
      <View style={styles.texts}>
        <Text kind="label">{name}</Text>
        <Text kind="detail">{hasMissed ? 'Not Attended' : 'Attended'}</Text>
      </View>
      <View style={[styles.dot, { backgroundColor: StatusColors[hasMissed ? 'bad' : 'good'].fill }]} />
    </View>
  )
}

/**
 * `flex: 1` on the texts takes up the free width, which keeps the dots in one column at the end of
 * the rows, however long a name is.
 */
const styles = StyleSheet.create({
  student: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  dot: { width: 12, height: 12, marginRight: Space.tiny, borderRadius: Radius.round },
})
