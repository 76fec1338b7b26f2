/*
 * Shows a month and, below it, the meals of the day chosen in it. The chosen day is the one piece
 * of state: pressing a day replaces it, which changes both the colours of the month and the date
 * in the request. The route's `type` says whether the school's or the daycare's meals are asked
 * for. `Meals` then turns the result into a loader, a retry, a holiday note, an empty note or the
 * cards.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { MarkedMonth, shortTitleOf } from '@/components/dates/MarkedMonth'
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

interface MealEntry {
  meal_name?: string | null
  menu_name?: string | null
  /** Both count on a day's first entry only. */
  isHoliday?: unknown
  /** A flag, or the holiday's name. */
  holiday?: unknown
}

/** The meals of the school or of the daycare, day by day. */
export function ViewMeal({ navigation, route }: StaffScreen<'ViewMeal'>) {
  // Worked out anew on each render, whereas `chosen` takes it as a starting value once and
  // afterwards follows the presses.
  const today = dayRecord(new Date())
  const [chosen, setChosen] = useState(today)
  const meals = useOptions<MealEntry>(Services.showMealCalendarAdmin, {
    date: dateToUnix(chosen.timestamp),
    meal_calendar_type: route.params.type,
  })
  // The chosen day is tested first and so wins over today. With today the 5th and the 9th chosen,
  // the 9th gets the full theme colour and the 5th the 0.4 shade; with the 5th chosen, it gets the
  // full colour.
  const colorOf = ({ dateString }: DayRecord) => {
    if (dateString === chosen.dateString) return Colors.themeColor
    return dateString === today.dateString ? pSBC(0.4, Colors.themeColor) : undefined
  }
  return (
    <Page>
      <HeaderWithCart isBack title="Meal Calender" onBack={navigation.goBack} />
      <Column>
        <MarkedMonth title={shortTitleOf} colorOf={colorOf} onDay={setChosen} />
        <Meals meals={meals} />
      </Column>
    </Page>
  )
}

/**
 * `meals` is an array that also carries `loading`, `failure` and `retry`. Those two states are
 * dealt with before the entries are read, since an empty array alone would not tell a failure from
 * a day without meals.
 */
function Meals({ meals }: { meals: Options<MealEntry> }) {
  if (meals.loading) return <BottomLoader />
  if (meals.failure) return <Retry reason={meals.failure} onPress={() => meals.retry?.()} />
  // The `?.` covers a day without entries, where there is no first one to read.
  const isHoliday = isOn(meals[0]?.isHoliday)
  // 1, '1' and true all become 1 and bring the note. A holiday's name becomes NaN, so such a day
  // goes on to the empty note below.
  if (isHoliday && Number(meals[0].holiday) === 1)
    return (
      <Text kind="name" align="center" style={styles.holiday}>
        Mom's choice because it is holiday
      </Text>
    )
  // A holiday hides the day's entries even when there are some.
  if (isHoliday || meals.length === 0) return <EmptyComponent />
  return meals.map(({ meal_name, menu_name }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a meal may be served twice, and has no id
    <View key={position} style={styles.meal}>
      <Text kind="heading">{meal_name}</Text>
      <AppShadowView style={styles.card}>
        <Text kind="body">{menu_name}</Text>
      </AppShadowView>
    </View>
  ))
}

const styles = StyleSheet.create({
  holiday: { padding: Space.huge },
  meal: { gap: Space.small, marginTop: Space.tiny },
  card: { padding: Space.large, borderRadius: Radius.card },
})
