/*
 * Draws the repeated sample rows and the two-part rows of the prototype screens. A row takes its
 * leading tile or picture, its texts and its trailing element from props alone and holds no state,
 * so a bare row still shows samplePerson beside the picture.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { AppImage } from '@/components/lists/AppImage'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'

export const samplePerson = 'Riya Kapoor'
export const sampleDriver = 'Mahesh Yadav'
export const sampleAddress = '12 Lake View Road, Pune'

/**
 * A number of 0 is falsy and gives the picture, just as a missing number does.
 */
interface Props {
  name?: string
  /**
   * Each line is also its own React key, so the lines of one row must differ from each other.
   */
  lines?: string[]
  /** A number on a tile, in place of the round picture. */
  number?: number
  /**
   * Comes after the texts, whose flex: 1 takes the spare width and pushes this to the far edge.
   */
  end?: ReactNode
  onPress?: () => void
}

/** A row of made-up data. */
export const SampleRow = ({ name = samplePerson, lines = [], number, end, onPress }: Props) => (
  <Press style={styles.row} onPress={onPress}>
    {number ? (
      <IndexNumberComponent index={number} />
    ) : (
      <AppImage source={MyImages.fav} style={styles.picture} />
    )}
    <View style={styles.texts}>
      <Text kind="name">{name}</Text>
      {lines.map(line => (
        <Text key={line} kind="detail">
          {line}
        </Text>
      ))}
    </View>
    {end}
  </Press>
)

/**
 * Sets no width for its children: those that are to share the row equally must bring their own
 * flex.
 */
export const SideBySide = ({ children }: { children: ReactNode }) => (
  <View style={styles.pair}>{children}</View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  picture: { width: 48, height: 48, borderRadius: Radius.round },
  texts: { flex: 1, gap: Space.tiny },
  pair: { flexDirection: 'row', gap: Space.huge },
})
