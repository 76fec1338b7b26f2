/*
 * Lists the holidays in pages for reading only: the cards get no press handler and no menu. Unlike
 * the month's screen, it passes no groups to the rows, so the only tag that can appear is the one
 * for the part.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { useHasDaycare } from '@/components/home/Holydays'
import { Services } from '@/services'
import { HolidayRow } from './HolidayRow'
import type { HolidayRecord } from './holiday'

/** All holidays of the school. */
export function ViewHoliday({ navigation }: StaffScreen<'ViewHoliday'>) {
  // Weekly days off may all bear one id.
  const holidays = usePagedList<HolidayRecord>(Services.getHolidayCalendarListAdmin, {
    when: 'focus',
    id: null,
  })
  // Worked out from the rows that the list holds at the moment, so the part tags can appear once
  // further rows have come.
  const hasDaycare = useHasDaycare(holidays.rows)
  return (
    <Page>
      <Header isBack title="View Holiday" onBack={navigation.goBack} />
      <PagedList
        list={holidays}
        joined
        renderRow={holiday => (
          <RowCard>
            <HolidayRow holiday={holiday} showsPart={hasDaycare} />
          </RowCard>
        )}
      />
    </Page>
  )
}
