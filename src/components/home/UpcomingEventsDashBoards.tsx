/*
 * Draws each event as a pressable card with a picture, title, date and description, in the order
 * the events are passed. A press only hands the event to the caller, which decides what to open.
 * Colours are read while rendering, whereas the sizes are worked out once as the module loads.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Strip } from '@/components/lists/Strip'
import { Text } from '@/components/Text'
import { Image } from '@/platform/image'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h, w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'

export interface DashboardEvent {
  /**
   * Serves as the React key of the card, so it must be unique in the list.
   */
  event_id: number | string
  title?: string
  /** In seconds. */
  start_date?: number | string
  description?: string
}

interface Props {
  News: DashboardEvent[]
  /**
   * The title is passed as the event holds it, not as `nameFormater` writes it on the card, and
   * may be undefined.
   */
  onPress(id: DashboardEvent['event_id'], title: string | undefined, event: DashboardEvent): void
}

/** The coming events side by side, in the school's colour. */
export function UpcomingEventsDashBoards({ News, onPress }: Props) {
  // Shared by the three texts that stand directly on the school's colour. The picture stands on a
  // white disc and takes `inkOf()` instead.
  const ink = { color: inkOn(Colors.themeColor) }
  return (
    <Strip>
      {News.map(event => (
        <Press
          key={event.event_id}
          fade={0.8}
          style={[styles.card, { backgroundColor: Colors.themeColor }]}
          onPress={() => onPress(event.event_id, event.title, event)}
        >
          <View style={styles.head}>
            <View style={styles.disc}>
              <Image source={MyImages.Congo} tintColor={inkOf()} style={styles.picture} />
            </View>
            <View style={styles.names}>
              <Text numberOfLines={2} kind="name" style={ink}>
                {nameFormater(event.title)}
              </Text>
              <Text kind="detail" tone="plain" style={ink}>
                {UnixToDate(event.start_date, 'long')}
              </Text>
            </View>
          </View>
          <Text numberOfLines={4} kind="detail" tone="plain" style={ink}>
            {nameFormater(event.description, 17, 110)}
          </Text>
        </Press>
      ))}
    </Strip>
  )
}

/**
 * At least 36, however little `w(10)` gives. The styles derive the rest from it: at 36 the disc
 * has a radius of 18, which makes it round, and the picture is 18 wide.
 */
const side = Math.max(w(10), 36)
/**
 * The card's width has a floor too: were `w(67)` to give 240, it would still be 260. Its height is
 * only a minimum, so longer texts can make it taller.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.max(w(67), 260),
    minHeight: h(18),
    gap: Space.medium,
    padding: Space.large,
    borderRadius: Radius.card,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  disc: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: side / 2,
    backgroundColor: Colors.white,
  },
  picture: { width: side / 2, height: side / 2 },
  names: { flex: 1, gap: 2 },
})
