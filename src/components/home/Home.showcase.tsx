/*
 * Sample renderings of the home components, filled with made-up data and handlers that do nothing.
 * Each state is a function, so its component is created only when that state is called for.
 */
import { dateToUnix } from '@/shared/dates'
import { ComingDays } from './ComingDays'
import { DashboardNote } from './DashboardNote'
import { Enquiry } from './Enquiry'
import { Holydays } from './Holydays'
import { PieChartX } from './PieChartX'
import { UpcomingEventsDashBoards } from './UpcomingEventsDashBoards'

/**
 * Taken once as the module loads and shared by the event and the holidays.
 */
const start_date = dateToUnix()
const event = {
  event_id: 1,
  title: 'Parent Teacher Meeting',
  start_date,
  description: 'Meet the class teacher.',
}
/**
 * The ring reads 75% with these: 45000 * 100 / 60000. The discount has no part in that sum and is
 * only a row of the legend.
 */
const figures = { total_fee: 60000, collect_fee: 45000, pending_fee: 15000, discount: 500 }

export const showcase = {
  title: 'Home',
  states: {
    'old figures': () => <DashboardNote state="offline" keptAt={new Date()} isOld onPress={() => {}} />,
    'no figures': () => <DashboardNote state="failed" isOld onPress={() => {}} />,
    // `admin` brings out the discount row whatever the store holds.
    PieChartX: () => <PieChartX admin text1="Fee Collection" Data={figures} />,
    'PieChartX, nothing known': () => <PieChartX text1="Fee Collection" />,
    UpcomingEventsDashBoards: () => <UpcomingEventsDashBoards News={[event]} onPress={() => {}} />,
    // The two rows show both forms of the date block. Equal start and end give one date, while
    // 259,200 seconds, three days of 86,400, give a first and a last.
    Holydays: () => (
      <Holydays
        hasDaycare
        data={[
          { title: 'Teachers’ Training Day', start_date, end_date: start_date, holiday_type: '0' },
          { title: 'Mid-term Break', start_date, end_date: start_date + 259_200, holiday_type: '1' },
        ]}
      />
    ),
    Enquiry: () => <Enquiry text1="Admission Enquiry" text2={42} />,
    ComingDays: () => (
      <ComingDays
        events={[event]}
        holidays={[{ title: 'Founders’ Day', start_date, end_date: start_date }]}
        onEvent={() => {}}
        onAllEvents={() => {}}
        onAllHolidays={() => {}}
      />
    ),
  },
}
