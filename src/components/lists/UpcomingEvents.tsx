/*
 * Shows news as cards in a `Strip`, each with a picture, a title, a date and the start of its
 * text. A press reports the id and the title of the item, and the caller opens it. While data is
 * being fetched a loader follows the cards, so those already there stay in sight.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import { AppImage } from './AppImage'
import { BottomLoader } from './BottomLoader'
import { Strip } from './Strip'

interface News {
  id: number | string
  title: string
  image?: string
  /** In seconds. */
  created_at?: number
  /**
   * Cut by length first: 81 characters become the first 80 and "...", while exactly 80 stay whole.
   * The limit of four lines applies on top of that.
   */
  description?: string
}

interface Props {
  /**
   * The default `[]` stands in for undefined only, not for null.
   */
  News?: News[]
  onPress?: (id: News['id'], title: string) => void
  isGettingData?: boolean
}

/** The school's news, in its own colour. */
export function UpcomingEvents({ News = [], onPress, isGettingData }: Props) {
  // Derived from the same colour that fills the cards, so text and ground change together.
  const color = inkOn(Colors.themeColor)
  return (
    <Strip>
      {News.map(({ id, title, image, created_at, description }) => (
        <Press
          key={id}
          fade={0.8}
          style={[styles.card, { backgroundColor: Colors.themeColor }]}
          onPress={() => onPress?.(id, title)}
        >
          <View style={styles.head}>
            <AppImage url={image} style={styles.picture} />
            <View style={styles.names}>
              <Text kind="name" style={{ color }}>
                {nameFormater(title)}
              </Text>
              <Text kind="detail" style={{ color }}>
                {UnixToDate(created_at, 'dat')}
              </Text>
            </View>
          </View>
          <Text numberOfLines={4} kind="detail" style={{ color }}>
            {description && description.length > 80 ? `${description.slice(0, 80)}...` : description}
          </Text>
        </Press>
      ))}
      {isGettingData && <BottomLoader />}
    </Strip>
  )
}

/**
 * Width, height and radius must share this number, or the picture is no longer a circle.
 */
const side = h(5)
const styles = StyleSheet.create({
  card: {
    width: w(62),
    minHeight: h(22),
    gap: Space.medium,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  picture: { width: side, height: side, borderRadius: side / 2, backgroundColor: Colors.white },
  names: { flex: 1 },
})
