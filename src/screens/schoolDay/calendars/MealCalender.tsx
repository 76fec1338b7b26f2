/*
 * Lets the user pick a day in a calendar and shows the meals for it. The chosen day is the only
 * state kept here: it is the query for the meals and also decides the calendar's colours. Below
 * the calendar stands a loader, a retry or the day's meals, checked in that order. DayOfMeals
 * splits the list by who serves the meal, and Meals draws each group.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { TypeLable } from '@/components/buttons/TypeLable'
import { MarkedMonth } from '@/components/dates/MarkedMonth'
import { type DayRecord, dayRecord } from '@/components/dates/MonthGrid'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { dateToUnix } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { capitalizeFirstLetter } from '@/shared/text'
import { type Id, sameId } from '@/store/records'

/**
 * Has no id, and the same meal may come twice, so nothing here can be told apart except by its
 * position.
 */
interface Meal {
  meal_name?: string | null
  menu_name?: string | null
  /** "1" the school's, "2" the daycare's. */
  meal_calendar_type?: Id
  /** Counts on a day's first meal only. */
  isHoliday?: unknown
}

/** What the school and the daycare serve on a day. */
export function MealCalender({ navigation }: ParentScreen<'MealCalender'>) {
  const today = dayRecord(new Date())
  const [chosen, setChosen] = useState(today)
  // Changing the chosen day changes the date asked for. The result is an array that also carries
  // loading, failure and retry.
  const meals = useOptions<Meal>(Services.getMealCalendarParent, { date: dateToUnix(chosen.timestamp) })
  const { bottom } = useInsets()
  // Pressing the chosen day again asks for its meals once more, since choosing the same date would
  // leave the query as it was. The calendar also calls this on a change of month, so the day it
  // hands over becomes the chosen one and its meals are shown.
  const choose = (day: DayRecord) => (day.dateString === chosen.dateString ? meals.retry?.() : setChosen(day))
  const colorOf = ({ dateString }: DayRecord) => {
    // Checked before today, so when today is the chosen day it has the full theme colour. Once
    // another day is chosen, today keeps a shade derived from it, which makes the way back easy to
    // find.
    if (dateString === chosen.dateString) return Colors.themeColor
    return dateString === today.dateString ? pSBC(0.4, Colors.themeColor) : undefined
  }
  return (
    <Page>
      <HeaderWithCart isBack title={strings.meal_cal} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.huge }]}>
        <MarkedMonth colorOf={colorOf} onDay={choose} onMonth={choose} />
        {meals.loading ? (
          <BottomLoader />
        ) : meals.failure ? (
          <Retry reason={meals.failure} onPress={() => meals.retry?.()} />
        ) : (
          <DayOfMeals meals={meals} />
        )}
      </ScrollView>
    </Page>
  )
}

/**
 * Called only after loading has ended without a failure, so an empty list here means that nothing
 * is planned for the day.
 */
function DayOfMeals({ meals }: { meals: Meal[] }) {
  // The flag on the first meal speaks for the whole day and replaces both groups, even if meals
  // are listed. The optional chaining allows for an empty list, which has no first meal.
  if (isOn(meals[0]?.isHoliday))
    return (
      <Text kind="name" align="center" style={styles.holiday}>
        {'Hey its a holiday! So you decide. \u263A\uFE0F'}
      </Text>
    )
  // The order of the types must match the order of the names on the left: "2" fills daycare and
  // "1" fills school. Types "1", "2", "1" give one daycare meal and two school meals. A meal of
  // another type falls into neither group, and a day with only such meals shows the empty message.
  const [daycare, school] = ['2', '1'].map(type =>
    meals.filter(meal => sameId(meal.meal_calendar_type, type)),
  )
  return (
    <>
      <Meals heading="-: Daycare Meals :-" place="Daycare" meals={daycare} />
      <View style={styles.divider} />
      <Meals heading="-: School Meals :-" place="School" meals={school} />
      {daycare.length + school.length === 0 && <EmptyComponent message="No Meals Available" />}
    </>
  )
}

/**
 * An empty group gives false, which React does not draw, so its heading disappears along with it.
 * The position serves as the key, which holds as long as the rows keep no state.
 */
const Meals = ({ heading, place, meals }: { heading: string; place: string; meals: Meal[] }) =>
  meals.length > 0 && (
    <View style={styles.meals}>
      <Text kind="label" tone="quiet" align="center">
        {heading}
      </Text>
      {meals.map(({ meal_name, menu_name }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a meal may be served twice, and has no id
        <View key={position} style={styles.meal}>
          <Text kind="heading">{capitalizeFirstLetter(meal_name ?? '')}</Text>
          <AppShadowView style={styles.card}>
            <Text kind="body" style={styles.menu}>
              {menu_name}
            </Text>
            <TypeLable ctom text={place} borderWidth={0} />
          </AppShadowView>
        </View>
      ))}
    </View>
  )

/**
 * The content grows to at least the height of the screen. In a card the menu takes the width that
 * is left, so a long one wraps beside the label instead of pushing it out.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Space.large, padding: Space.large },
  holiday: { padding: Space.huge },
  divider: { height: 1, backgroundColor: Colors.BorderColorFirst },
  meals: { gap: Space.medium },
  meal: { gap: Space.small },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  menu: { flex: 1 },
})
