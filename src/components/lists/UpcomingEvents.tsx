import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'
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
  description?: string
}

interface Props {
  News?: News[]
  onPress?: (id: News['id'], title: string) => void
  isGettingData?: boolean
}

/** The school's news, in its own colour. */
export function UpcomingEvents({ News = [], onPress, isGettingData }: Props) {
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
              <Text style={[styles.title, { color }]}>{nameFormater(title)}</Text>
              <Text style={[styles.text, { color }]}>{UnixToDate(created_at, 'dat')}</Text>
            </View>
          </View>
          <Text numberOfLines={4} style={[styles.text, { color }]}>
            {description && description.length > 80 ? `${description.slice(0, 80)}...` : description}
          </Text>
        </Press>
      ))}
      {isGettingData && <BottomLoader />}
    </Strip>
  )
}

const side = h(5)
const styles = StyleSheet.create({
  card: { width: w(62), minHeight: h(22), gap: 10, padding: 16, borderRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: side, height: side, borderRadius: side / 2, backgroundColor: Colors.white },
  names: { flex: 1 },
  title: { fontFamily: Fonts.Medium, fontSize: textH(1.9) },
  text: { fontSize: textH(1.7) },
})
