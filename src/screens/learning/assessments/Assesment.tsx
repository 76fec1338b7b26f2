/*
 * Shows a student's assessments in sections below an overall result, with a switch between current
 * and archived ones. The load turns each entry into one row for each section it belongs to, and
 * keeps the reply's overall figures beside the rows for the card. Both sides of the switch draw on
 * this one list; only the set of section headings changes. Pressing a row marks the assessment as
 * seen and opens it, except for scheduled ones, which cannot be pressed.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { byHeading } from '@/components/blocks/groups'
import { markSeen } from '@/components/blocks/markSeen'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { noRecord } from '@/components/blocks/useRecord'
import { useTab } from '@/components/blocks/useTab'
import { StuSta } from '@/components/buttons/StuSta'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'
import { marksIn, ResultCard, SmallRing } from '../Results'

export interface AssessmentEntry {
  assessment_id: Id
  assessment_name?: string
  assessment?: string
  subject_name?: string
  schedule_date?: number
  end_date?: number
  /** "Published" is open and "Scheduled" to come; anything else is archived. */
  status?: string
  /** How far the student is: "START", "RESUME" or "COMPLETED". */
  assessment_status?: string
  avg_rate?: number | string
  obtain_mark?: number | string
  total_mark?: number | string
}

type Totals = Partial<Record<'avg_rate' | 'total_test' | 'total_mark' | 'obtain_mark', number | string>>

/**
 * One entry in one section. The same entry can stand in two rows, so the assessment's id alone
 * does not identify a row.
 */
interface Row {
  section: string
  entry: AssessmentEntry
}

/** One that is finished and still open stands in two. */
function sectionsOf({ status, assessment_status }: AssessmentEntry) {
  // A "Published" entry at "RESUME" gives one row, under Active; at "COMPLETED" it gives two,
  // under Active and Completed.
  if (status === 'Published') return assessment_status === 'COMPLETED' ? ['Active', 'Completed'] : ['Active']
  return [status === 'Scheduled' ? 'Scheduled' : 'Archived']
}

async function load() {
  const { status, data } = await Services.getAssessmentListParent<
    Totals & { assessment?: AssessmentEntry[] }
  >({})
  // An empty array passes and gives an empty list. A reply without an array throws, so that it is
  // not taken for a student who has no assessments.
  if (!Array.isArray(data?.assessment)) throw new Error(noRecord)
  // Entries that are null give no row, which spares the code below a check for them.
  const rows = data.assessment.flatMap(entry =>
    entry ? sectionsOf(entry).map(section => ({ section, entry })) : [],
  )
  // The totals are the whole reply object, typed down to its figures; the screen reads them back
  // from the list's reply.
  return { status, data: rows, totals: data }
}

const sectionOf = (row: Row) => row.section
/**
 * These headings have to match the names that sectionsOf gives, letter for letter. Both groupings
 * are made once, outside the component, so they stay the same objects from render to render.
 */
const current = byHeading(['Active', 'Scheduled', 'Completed'], sectionOf)
const archived = byHeading(['Archived'], sectionOf)

/** A student's assessments by their state, below the overall result. */
export function Assesment({ navigation }: Pick<ParentScreen<'E_learning'>, 'navigation'>) {
  const { shown, bar } = useTab()
  const isCurrent = shown === 1
  const list = usePagedList<Row, { totals: Totals }>(load, {
    // The section is part of the id because a finished assessment that is still open has two rows:
    // "Active 7" and "Completed 7" differ where a plain 7 would clash.
    id: ({ section, entry }) => `${section} ${entry.assessment_id}`,
  })
  // Before the first reply there are no totals, and the empty object leaves each figure undefined;
  // the card then reads "0/10".
  const { avg_rate, total_test, total_mark, obtain_mark } = list.reply.totals ?? {}

  const open = (item: AssessmentEntry) => {
    // The navigation below does not wait for this. A failure is told in an alert, and the
    // assessment opens all the same.
    markSeen(item.assessment_id, 'assessment', undefined, reason => alert(failureText(reason)))
    // The entry itself goes along, so the next screen keeps the status and marks as they were at
    // the press.
    navigation.navigate('AssesmentView', { item })
  }
  return (
    <PagedList
      list={list}
      joined
      groups={isCurrent ? current : archived}
      empty={isCurrent ? undefined : <View />}
      header={
        <>
          <ResultCard
            title="Overall CGPA"
            percent={marksIn(avg_rate)}
            label={`${avg_rate ?? 0}/10`}
            lines={[
              ['Total Test', total_test],
              ['Total Marks', total_mark],
              ['Marks Obtained', obtain_mark],
            ]}
          />
          <StuSta text1={strings.active} text2={strings.archieved} {...bar} />
        </>
      }
      renderRow={row => (
        <EntryRow {...row} onPress={row.section === 'Scheduled' ? undefined : () => open(row.entry)} />
      )}
    />
  )
}

/**
 * The section decides what stands beside the texts: the Start label only for an active assessment
 * not yet begun, the ring only for an archived one. The ring is filled by whole percents while its
 * label keeps the rate as it came, so 72.6 fills 72 and reads "72.6".
 */
const EntryRow = ({ section, entry, onPress }: Row & { onPress?: () => void }) => (
  <RowCard onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text kind="name">{nameFormater(entry.assessment_name, entry.assessment?.length)}</Text>
          <Text kind="detail">{entry.subject_name}</Text>
        </View>
        {section === 'Active' && entry.assessment_status === 'START' && <Start />}
      </View>
      <Text kind="caption">{`${UnixToDate(entry.schedule_date)}  |  ${UnixToDate(entry.end_date)}`}</Text>
    </View>
    {section === 'Archived' && (
      <SmallRing percent={Math.trunc(marksIn(entry.avg_rate))} label={String(entry.avg_rate ?? 0)} />
    )}
  </RowCard>
)

/**
 * Only a label, with no press of its own; the whole row takes the press.
 */
const Start = () => (
  <View style={[styles.start, { backgroundColor: Colors.themeColor }]}>
    <Text kind="label" tone="onSchool">
      Start
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  texts: { flex: 1, gap: Space.tiny },
  start: { paddingHorizontal: Space.large, paddingVertical: Space.small, borderRadius: Radius.round },
})
