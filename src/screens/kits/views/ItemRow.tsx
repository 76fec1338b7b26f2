import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'
import { firstPicture, type Pictures } from '../records'

interface Props {
  pictures?: Pictures
  name?: string
  /** At the end of the name's line. */
  end?: ReactNode
  children?: ReactNode
}

/** A product in a cart, a kit or an order: its picture beside its name and what else there is to say. */
export const ItemRow = ({ pictures, name, end, children }: Props) => (
  <View style={styles.row}>
    <AppImage url={firstPicture(pictures)} style={styles.picture} />
    <View style={styles.texts}>
      <Text kind="name">{name}</Text>
      {children}
    </View>
    {end}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.medium },
  picture: { width: 72, height: 72, borderRadius: Radius.small },
  texts: { flex: 1, minWidth: 0, gap: Space.tiny },
})
