/*
 * Lays out the choice of an invoice's period: a calendar with a marked span, a radio row, and a
 * pair of dates. The span is worked out anew on each render from today's month, in the record form
 * that the calendar takes, with one entry for each marked day. Only the radio row holds state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { AppCalender } from '@/components/dates/AppCalender'
import { dayRecord } from '@/components/dates/MonthGrid'
import { StartEndDateComponent } from '@/components/dates/StartEndDateComponent'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { formatDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

/** Five days of this month, as an example of a period. */
function examplePeriod(today: Date) {
  // The colours are read on each call and not once at load, so the marks take whatever theme
  // colour holds at that render. The text colour of the two ends is derived from the same colour,
  // to stay legible on it.
  const edge = { color: Colors.themeColor, textColor: inkOn(Colors.themeColor) }
  const between = { color: Colors.lightColor, textColor: inkFor('quiet') }
  // The position in this list is the day's offset, so the order matters: the first mark opens the
  // period and the last closes it.
  const marks = [{ ...edge, startingDay: true }, between, between, between, { ...edge, endingDay: true }]
  // Offsets 0 to 4 give the 10th to the 14th, days that every month has, so the dates can't run
  // over into the next month. The calendar looks marks up by dateString, hence the object made
  // from pairs.
  return Object.fromEntries(
    marks.map((mark, place) => [
      dayRecord(new Date(today.getFullYear(), today.getMonth(), 10 + place)).dateString,
      mark,
    ]),
  )
}

/**
 * Both date fields need a handler, and this one leaves them as they are.
 */
const nothing = () => {}

/** The layout of choosing an invoice's period. Nothing depends on what is pressed. */
export function Invoice() {
  const [isFlexible, setFlexible] = useState(true)
  // Taken once per render, so that the calendar's marks and both date fields start from the same
  // day even around midnight.
  const today = new Date()
  return (
    <View style={styles.view}>
      <AppShadowView padding={Space.small}>
        <AppCalender markingType="period" markedDates={examplePeriod(today)} />
      </AppShadowView>
      <Press
        accessibilityRole="radio"
        accessibilityState={{ checked: isFlexible }}
        onPress={() => setFlexible(!isFlexible)}
        style={styles.row}
      >
        <Text kind="name">Flexible with dates</Text>
        <TickBox radio checked={isFlexible} />
      </Press>
      <StartEndDateComponent
        start="Start Date"
        end="End Date"
        S={formatDate(today)}
        E={formatDate(today)}
        startF={nothing}
        endF={nothing}
      />
      <SubmitButton title="Search Details" />
    </View>
  )
}

const styles = StyleSheet.create({
  view: { gap: Space.small },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
})
