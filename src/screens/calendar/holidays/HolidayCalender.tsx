/*
 * Shows one month of holidays as a calendar with a list below it, and lets staff add, change and
 * delete them as far as their rights go. The month's state feeds the request, and one reply serves
 * both views: the calendar gets every entry, the list gets those that are not weekly days off.
 * Pressing the row menu's entries leads to the form or to the delete request, and a deleted
 * holiday is dropped from the list.
 */
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { rowsOf } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { Header } from '@/components/headers/Header'
import { useHasDaycare } from '@/components/home/Holydays'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { type Month, useMonth } from '../month'
import { HolidayMonth } from './HolidayMonth'
import { HolidayRow } from './HolidayRow'
import { groupsOf, type HolidayRecord, isWeekly } from './holiday'

/** The weekly days off are marked, but not listed. */
async function holidaysOf({ bounds }: Month) {
  // The bounds of the shown month limit the request, so each month is asked for separately.
  const reply = await Services.getCalendarAdmin<HolidayRecord[]>(bounds)
  // Kept whole under `marked`, since the rows in `data` no longer contain the weekly days off that
  // the calendar has to colour.
  const marked = rowsOf(reply)
  return { ...reply, data: marked.filter(holiday => !isWeekly(holiday)), marked, page: 0 }
}

export function HolidayCalender({ navigation }: StaffScreen<'HolidayCalender'>) {
  const access = useAccess('holidays')
  const month = useMonth()
  // The key is the day that the month was made from, so turning to another month gives the list
  // another key. The extra type parameter makes `marked` readable on the reply.
  const holidays = usePagedList<HolidayRecord, { marked: HolidayRecord[] }>(() => holidaysOf(month), {
    key: month.day,
    when: 'focus',
    access,
  })
  // May be missing, hence the fallback to an empty list below and the optional prop of the
  // calendar.
  const { marked } = holidays.reply
  // Judged by every entry of the month, the weekly days off included, not just by the listed rows.
  const hasDaycare = useHasDaycare(marked ?? [])
  const { run } = useAction()
  // The form does not look up rights itself. It goes by the flag passed here, and without it would
  // refuse to save the change.
  const edit = ({ id }: HolidayRecord) =>
    navigation.navigate('AddHolidayList', { SelectedID: id, hasUpdateAccess: access.may('hasUpdateAccess') })
  const remove = ({ id }: HolidayRecord) =>
    run(() => Services.deleteHolidayCalendarAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Holiday?', no: 'NO' },
      // Takes the row out by its id once the service has succeeded.
      ok: () => holidays.drop(id),
      fail: failedToDelete,
    })
  // Yields the props for the header and for each card. The cards below override the press with
  // `unmark`, so a press opens nothing here.
  const menu = useRowMenu(
    holidays,
    [
      { name: 'Edit', needs: 'hasEditAccess', run: edit },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
    ],
    { access },
  )

  return (
    <Page>
      <Header isBack title={strings.holy_cal} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={holidays}
        hint={menu.hint}
        joined
        header={
          <>
            <HolidayMonth month={month} holidays={marked} />
            <Text kind="heading">{month.name}</Text>
          </>
        }
        renderRow={holiday => {
          // Parsed once for both uses: the tags themselves, and the part tag, which appears only
          // where there is a daycare and the holiday names some group.
          const groups = groupsOf(holiday.holiday_for)
          return (
            <RowCard {...menu.row(holiday)} onPress={menu.unmark}>
              <HolidayRow holiday={holiday} groups={groups} showsPart={hasDaycare && groups.length > 0} />
            </RowCard>
          )
        }}
      />
      {access.may('hasAddAccess') ? (
        <PlusMenu
          entries={[
            { name: 'Add', run: () => navigation.navigate('AddHolidayList') },
            { name: 'View', run: () => navigation.navigate('ViewHoliday') },
          ]}
        />
      ) : (
        <DisabledButton />
      )}
    </Page>
  )
}
