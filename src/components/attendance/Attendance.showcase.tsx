/*
 * Names each sample and pairs it with a function that draws it, mostly for this folder's
 * components with a few related ones from elsewhere. The two filled charts share one set of
 * counts, so their figures agree. Handlers get `nothing`, so a press or a pick changes no data
 * outside the component shown.
 */
import { QrCode } from '@/components/base/QrCode'
import { FilterButton } from '@/components/blocks/FilterButton'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { attendanceColors } from '@/components/dates/attendanceLook'
import { KindIcon } from '@/components/diary/KindIcon'
import { AbsencePreview } from './AbsencePreview'
import { AttendanceChart } from './AttendanceChart'
import { AttendanceParentChart } from './AttendanceParentChart'
import { LeaveDates } from './LeaveDates'
import { MarkButtons } from './MarkButtons'

const entries = [
  { title: 'Present', color: attendanceColors.present, Amount: 212 },
  { title: 'Absent', color: attendanceColors.absent, Amount: 9 },
]
/**
 * The parent chart takes the colour of a slice from `svg.fill`, unlike its legend entries, which
 * carry `color`: Present becomes key "Present" with value 212.
 */
const days = entries.map(({ title, color, Amount }) => ({ key: title, value: Amount, svg: { fill: color } }))
/**
 * 212 present and 9 absent make 221. The title must read exactly like this, because
 * `AttendanceParentChart` finds the total by it and takes it out of the legend.
 */
const total = { title: 'Working Days', color: '#fff', Amount: 221 }
/**
 * Both dates are in seconds and lie 86400 apart, which is one day.
 */
const absence = { name: 'Venkata Subramaniam Iyer', start_date: 1798263000, end_date: 1798349400 }
const nothing = () => {}

export const showcase = {
  title: 'Attendance',
  states: {
    FilterButton: () => <FilterButton isFiltered heading="Daily Activity" onFilterPress={nothing} />,
    DownloadButton: () => <DownloadButton onPress={nothing} />,
    KindIcon: () => <KindIcon kind="Naps" />,
    QrCode: () => <QrCode text="https://example.org" size={160} />,
    AttendanceChart: () => <AttendanceChart title="Student Attendance" days={[212, 9]} chartData={entries} />,
    AttendanceParentChart: () => (
      <AttendanceParentChart title="Overall Attendance" days={days} chartData={[...entries, total]} />
    ),
    'AttendanceParentChart, nothing counted': () => (
      <AttendanceParentChart title="Overall Attendance" days={[]} chartData={[]} />
    ),
    AbsencePreview: () => (
      <AbsencePreview
        absences={[{ ...absence, attachment: '/leave.pdf' }]}
        tagOf={() => 'Pending'}
        onOpen={nothing}
        onDownload={nothing}
        onAll={nothing}
      />
    ),
    // With no dates both boxes show their prompts, and a picked day doesn't stay, as nothing
    // stores it.
    LeaveDates: () => <LeaveDates dates={{}} onChange={nothing} />,
    MarkButtons: () => <MarkButtons onCode={nothing} />,
  },
}
