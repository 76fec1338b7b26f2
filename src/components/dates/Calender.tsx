/*
 * Lays a card over its parent, with today's date in a coloured band above a month grid and two
 * buttons below. The grid is only for looking: no day handler is given to it, and both buttons
 * call back without a value. Whether the card is on show is up to the screen that draws it.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { dayRecord, MonthGrid } from './MonthGrid'

/**
 * Indexed by `getDay()`, where 0 is Sunday, so the order must stay as it is although the grid
 * below starts its weeks on Monday.
 */
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']
/**
 * Indexed by `getMonth()`, from 0. "Sept" is the one entry of four letters: the band shows it
 * whole, while the title of the grid cuts it to "Sep".
 */
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sept', 'Oct', 'Nov', 'Dec']

interface Props {
  Cancle: () => void
  Continue: () => void
}

/** A card with today's date over a month to leaf through. It hands out no date. */
export function Calender({ Cancle, Continue }: Props) {
  // Read on each render, so the band and the marked day come from the same moment.
  const today = new Date()
  const ink = { color: inkOn(Colors.themeColor) }
  return (
    <View style={styles.backdrop}>
      <View style={styles.card}>
        <View style={[styles.band, { backgroundColor: Colors.themeColor }]}>
          <Text kind="body" style={[styles.year, ink]}>
            {today.getFullYear()}
          </Text>
          <Text kind="figure" style={ink}>
            {weekdays[today.getDay()]}, {today.getDate()} {months[today.getMonth()]}
          </Text>
        </View>
        <View style={styles.month}>
          <MonthGrid
            weekStart={1}
            min="2012-05-10"
            max="2034-05-30"
            title={month => `${months[month.getMonth()].slice(0, 3)} ${month.getFullYear()}`}
            renderDay={({ dateString, day }) => {
              const isToday = dateString === dayRecord(today).dateString
              // Text compares like dates here because year, month and day stand in that order with
              // leading zeros: "2012-05-09" sorts before "2012-05-10". Both end days are open. The
              // limits repeat `min` and `max` of the grid, so change them together, or days would
              // look closed that the grid still offers.
              const isOpen = dateString >= '2012-05-10' && dateString <= '2034-05-30'
              return (
                <View style={[styles.day, isToday && { backgroundColor: Colors.themeColor }]}>
                  <Text
                    kind="detail"
                    tone="plain"
                    style={[!isOpen && styles.closed, isToday && [ink, { fontFamily: Fonts.Medium }]]}
                  >
                    {day}
                  </Text>
                </View>
              )
            }}
          />
        </View>
        <View style={styles.buttons}>
          <Action name="Cancel" colour={Colors.TextColorFirst} onPress={Cancle} />
          <Action name="Continue" colour={inkOf()} onPress={Continue} />
        </View>
      </View>
    </View>
  )
}

/**
 * The wrapping arrow keeps whatever `Press` passes along from reaching the caller's function.
 */
const Action = ({ name, colour, onPress }: { name: string; colour: string; onPress: () => void }) => (
  <Press style={styles.action} onPress={() => onPress()}>
    <Text kind="name" style={{ color: colour }}>
      {name}
    </Text>
  </Press>
)

/**
 * `absoluteFill` covers the parent and not the screen, so the card has to be drawn in a view that
 * spans the area to be veiled.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.veil,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { width: w(89.33), borderRadius: Radius.card, overflow: 'hidden', backgroundColor: Colors.white },
  band: {
    minHeight: h(11.45),
    justifyContent: 'center',
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
  },
  year: { opacity: 0.9 },
  month: { padding: Space.medium },
  day: { width: 36, height: 36, borderRadius: Radius.round, alignItems: 'center', justifyContent: 'center' },
  closed: { color: Colors.BorderColorFirst },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: Space.medium,
    paddingBottom: Space.medium,
  },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Space.medium },
})
