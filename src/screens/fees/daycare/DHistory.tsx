import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { DT } from '@/components/dates/DT'
import { StartEndDateComponent } from '@/components/dates/StartEndDateComponent'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { dateToUnix, UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Visit, VisitRow } from './VisitRow'

type End = 'start_date' | 'end_date'

/** In seconds. */
const midnight = (date: Date, daysBefore = 0) =>
  dateToUnix(new Date(date.getFullYear(), date.getMonth(), date.getDate() - daysBefore))

/** When the child came to the daycare and left it, at first over the last 30 days. It has no header. */
export function DHistory() {
  const [today] = useState(() => new Date())
  const span = useFilter({ start_date: midnight(today, 30), end_date: midnight(today) })
  const [picking, setPicking] = useState<End>()
  const visits = usePagedList<Visit, { total_hour: Visit['total_hour'] }>(
    Services.getDaycareTableDataParent,
    { filter: span, id: null },
  )
  const { total_hour } = visits.reply
  return (
    <>
      <PagedList
        joined
        list={visits}
        header={
          <>
            <StartEndDateComponent
              showSearch
              start={strings.start_date}
              end={strings.end_date}
              S={UnixToDate(span.draft.start_date, 'dat')}
              E={UnixToDate(span.draft.end_date, 'dat')}
              startF={() => setPicking('start_date')}
              endF={() => setPicking('end_date')}
              _getPacksParent={span.apply}
            />
            {isFilled(total_hour) && total_hour !== 0 && (
              <AppShadowView padding={Space.large}>
                <Facts layout="end" lines={[['Total Extra Hours : ', total_hour, 'school']]} />
              </AppShadowView>
            )}
          </>
        }
        renderRow={visit => (
          <RowCard>
            <VisitRow visit={visit} withTotal />
          </RowCard>
        )}
      />
      {picking && (
        <DT
          date={new Date(span.draft[picking] * 1000)}
          _onChange={(_event, date) => span.set({ [picking]: midnight(date) })}
          hideCal={() => setPicking(undefined)}
        />
      )}
    </>
  )
}

/** The history on a screen of its own. */
export const HistoryScreen = ({ navigation }: ParentScreen<'DHistory'>) => (
  <Page>
    <HeaderWithCart isBack title="Daycare History" onBack={navigation.goBack} />
    <DHistory />
  </Page>
)
