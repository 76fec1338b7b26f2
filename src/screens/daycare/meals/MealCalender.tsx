/*
 * Lists the meal calendars of the school or of the daycare, one tab at a time. The shown tab's
 * number decides three things together: which rights apply, which type is asked of the service,
 * and which name a row carries. The paged list feeds both the rows and the row menu, so marking,
 * deleting and opening work on the same records. Opening a row hands the type on to `ViewMeal`,
 * which needs it for its own request.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { TopTabs } from '@/components/buttons/TopTabs'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { deleting } from './deleting'

/**
 * One calendar as the list receives it. `meal_calendar_id` is the row's identity and what a delete
 * sends; the other fields are just shown, and may be missing.
 */
export interface MealCalendarRecord {
  meal_calendar_id: Id
  /**
   * Shown on the school's tab; the daycare's tab shows `daycare_category_name` instead.
   */
  class_name?: string
  daycare_category_name?: string
  start_date?: number | string
  end_date?: number | string
}

/** The tabs count as the service's types do: 1 is the school's, 2 the daycare's. */
const SCHOOL = 1

export function MealCalender({ navigation }: StaffScreen<'MealCalender'>) {
  const tab = useTab()
  const type = tab.shown
  // Each tab has rights of its own, so the same person may be allowed to delete on one and not on
  // the other.
  const access = useAccess(type === SCHOOL ? 'schoolMeals' : 'daycareMeals')
  // The type goes out with the query and `tab.key` keys the list, so both follow the tab. Changing
  // one without the other could leave rows of one type under the other's tab.
  const calendars = usePagedList<MealCalendarRecord>(Services.getMealCalendarAdmin, {
    query: { search: '', meal_calendar_type: type },
    key: tab.key,
    when: 'focus',
    access,
    id: calendar => calendar.meal_calendar_id,
  })
  const { run } = useAction()
  const menu = useRowMenu(calendars, [
    {
      name: 'Delete',
      offered: access.may('hasDeleteAccess'),
      // Takes the id out of the marked row. `deleting` supplies the question and the failure note,
      // and `ok` is added to them here.
      run: ({ meal_calendar_id: id }) =>
        run(() => Services.deleteMealCalendarAdmin({ id }), {
          ...deleting('Are you sure want to delete this Meal Calender ?'),
          // Drops the row by the same id that `id` above reads from a record; the two must stay in
          // step.
          ok: () => calendars.drop(id),
        }),
    },
  ])
  // Clears the mark first, so that no row stays marked when the user comes back, even if the guard
  // then refuses.
  const open = (data: MealCalendarRecord) => {
    menu.unmark()
    // Passed to the guard as a function, not called here, so that navigating is left to the access
    // check.
    const show = () => navigation.navigate('ViewMeal', { data, type })
    access.guard('hasViewAccess', show, "you don't have access to this")
  }

  return (
    <Page>
      <SimpleHeader isBack title={strings.meal_cal} onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1="School" text2={strings.daycare} {...tab.bar} />
      <PagedList
        pull
        list={calendars}
        hint={menu.hint}
        renderRow={(calendar, position) => (
          <RowCard {...menu.row(calendar)} style={styles.row} onPress={() => open(calendar)}>
            <IndexNumberComponent index={position + 1} />
            <View style={styles.texts}>
              <Text kind="name">
                {type === SCHOOL ? calendar.class_name : calendar.daycare_category_name}
              </Text>
              <Text kind="detail">
                {`${UnixToDate(calendar.start_date, 'dat')} | ${UnixToDate(calendar.end_date, 'dat')}`}
              </Text>
            </View>
          </RowCard>
        )}
      />
      <AddIfAllowed
        access={access}
        go={() => navigation.navigate('AddMealCalender')}
        refusal="You don't have access for add a new comment"
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
